import { prepareZXingModule, purgeZXingModule, readBarcodes } from 'zxing-wasm/reader';

/** Our own copy of the reader's machine code, which would otherwise come from a public server. */
const file: string = require('../../../node_modules/zxing-wasm/dist/reader/zxing_reader.wasm');
const prepare = () => prepareZXingModule({ overrides: { locateFile: () => file } });
prepare();

/** Larger pictures take longer and show nothing more. */
const MAX_SIDE = 960;

const canvas = document.createElement('canvas');
const context = canvas.getContext('2d', { willReadFrequently: true });

/** The texts of the codes in the present picture. */
export async function readCodes(video: HTMLVideoElement): Promise<string[]> {
  const { videoWidth, videoHeight } = video;
  // There is no picture yet.
  if (!context || !videoWidth) return [];
  const scale = Math.min(1, MAX_SIDE / Math.max(videoWidth, videoHeight));
  const [width, height] = [Math.round(videoWidth * scale), Math.round(videoHeight * scale)];
  Object.assign(canvas, { width, height });
  context.drawImage(video, 0, 0, width, height);
  const picture = context.getImageData(0, 0, width, height);
  try {
    const codes = await readBarcodes(picture, { formats: ['QRCode'] });
    return codes.map(({ text }) => text);
  } catch (error) {
    // The file did not arrive; the next camera asks for it again.
    purgeZXingModule();
    prepare();
    throw error;
  }
}
