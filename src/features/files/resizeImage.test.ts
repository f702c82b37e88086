import { imageResizer } from '@/platform/imageResizer';
import { sizes } from '@/platform/imageResizer/index.fake';
import { compressImage, generateThumbnail, resizeImage } from './resizeImage';

test.each([
  [compressImage, 4000, 3000, 1600, 1200],
  [compressImage, 3000, 4000, 1200, 1600],
  [compressImage, 1000, 3000, 1000, 3000],
  [compressImage, 800, 600, 800, 600],
  [generateThumbnail, 4000, 3000, 400, 300],
])('%p makes %i × %i into %i × %i', async (resize, width, height, newWidth, newHeight) => {
  sizes.set('file:///a.jpg', { width, height });
  expect(await resize('file:///a.jpg')).toMatchObject({ width: newWidth, height: newHeight });
});

test('the other modes fit a picture into the box, or bend it', async () => {
  const box = { uri: 'file:///b.png', maxWidth: 400, maxHeight: 100 };
  sizes.set(box.uri, { width: 200, height: 100 });
  const measure = async (options: Parameters<typeof resizeImage>[0]['options']) => {
    const { width, height } = await resizeImage({ ...box, options });
    return [width, height];
  };
  expect(await measure({})).toEqual([200, 100]);
  expect(await measure({ mode: 'cover' })).toEqual([400, 200]);
  expect(await measure({ mode: 'stretch' })).toEqual([400, 100]);
  expect(await measure({ mode: 'stretch', onlyScaleDown: true })).toEqual([200, 100]);
});

test.each([
  ['/var/mobile/tmp/a.jpg', 'file:///var/mobile/tmp/a.jpg', 'JPEG'],
  ['file:///tmp/scan.PNG', 'file:///tmp/scan.PNG', 'PNG'],
  ['file:///tmp/a.heic', 'file:///tmp/a.heic', 'JPEG'],
])('%s goes to the resizer of an iPhone as %s, %s', async (uri, address, format) => {
  const resize = jest.spyOn(imageResizer, 'resize');
  await resizeImage({ uri });
  expect(resize).toHaveBeenCalledWith({
    uri: address,
    format,
    maxWidth: 100,
    maxHeight: 100,
    quality: 100,
    rotation: 0,
  });
});
