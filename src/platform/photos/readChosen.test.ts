import { PickFailure } from '../pickFailure';
import { readChosen } from './readChosen';

const size = { size: 9, width: 3, height: 2 };

async function read(path: string) {
  if (path === 'broken') throw new PickFailure('noImageData');
  return { path, ...size };
}

test('a photo that cannot be read takes no other along', async () => {
  expect(await readChosen(['1', 'broken', '3', '4'], 3, read)).toEqual({
    photos: [
      { path: '1', ...size },
      { path: '3', ...size },
    ],
    hasSurplus: true,
    hasUnreadable: true,
  });
  await expect(readChosen(['broken'], 3, read)).rejects.toThrow(PickFailure);
});
