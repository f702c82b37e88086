import { toAddress } from '../browser/pickFiles';
import { scaledSize } from './scaledSize';
import type { ImageFormat, ImageResizer, PictureSize, ResizedImage } from './types';

const types: Record<ImageFormat, { mime: string; name: string }> = {
  JPEG: { mime: 'image/jpeg', name: 'picture.jpg' },
  PNG: { mime: 'image/png', name: 'picture.png' },
  WEBP: { mime: 'image/webp', name: 'picture.webp' },
};

async function load(uri: string) {
  const picture = new Image();
  picture.crossOrigin = 'anonymous';
  picture.src = uri;
  await picture.decode();
  return picture;
}

interface Drawing extends PictureSize {
  format: ImageFormat;
  quality: number;
  draw: (context: CanvasRenderingContext2D) => void;
}

async function save({ width, height, format, quality, draw }: Drawing): Promise<ResizedImage> {
  const canvas = document.createElement('canvas');
  Object.assign(canvas, { width, height });
  const context = canvas.getContext('2d');
  if (!context) throw new Error('The browser draws no pictures.');
  context.imageSmoothingQuality = 'high';
  // JPEG knows no transparency and would turn it black.
  if (format === 'JPEG') {
    context.fillStyle = 'white';
    context.fillRect(0, 0, width, height);
  }
  draw(context);

  const { mime, name } = types[format];
  const blob = await new Promise<Blob | null>((resolve) => {
    canvas.toBlob(resolve, mime, quality / 100);
  });
  if (!blob) throw new Error('The picture is too large for the browser.');
  const uri = toAddress(blob, name);
  return { path: uri, uri, name, size: blob.size, width, height };
}

export const imageResizer: ImageResizer = {
  async resize({ uri, format, quality, rotation = 0, ...box }) {
    const picture = await load(uri);
    const source = { width: picture.naturalWidth, height: picture.naturalHeight };
    const { width, height } = scaledSize(source, box);
    const isTurned = Math.abs(rotation % 180) === 90;
    const canvas = isTurned ? { width: height, height: width } : { width, height };
    return save({
      ...canvas,
      format,
      quality,
      draw(context) {
        context.translate(canvas.width / 2, canvas.height / 2);
        context.rotate((rotation * Math.PI) / 180);
        context.drawImage(picture, -width / 2, -height / 2, width, height);
      },
    });
  },

  async crop({ uri, area, size, quality }) {
    const picture = await load(uri);
    const { naturalWidth, naturalHeight } = picture;
    return save({
      ...size,
      format: 'JPEG',
      quality,
      draw: (context) =>
        context.drawImage(
          picture,
          area.left * naturalWidth,
          area.top * naturalHeight,
          area.width * naturalWidth,
          area.height * naturalHeight,
          0,
          0,
          size.width,
          size.height,
        ),
    });
  },
};
