import { getFaceSquare } from './cutFace';
import { getSharpness } from './getSharpness';

test.each([
  { name: 'in the middle', box: { x: 130, y: 150 }, square: { left: 280, top: 440 } },
  { name: 'at the edge', box: { x: 0, y: -40 }, square: { left: 0, top: 0 } },
])('a face $name of the view is found in the picture', ({ box, square }) => {
  // As wide as the view, and cut at top and bottom.
  const picture = { width: 960, height: 1280 };
  const view = { width: 360, height: 400 };
  const place = getFaceSquare(picture, view, { width: 100, height: 100, ...box });
  expect(place).toEqual({ ...square, side: 400 });
});

test('a picture is the sharper, the more its neighbours differ', () => {
  const size = 10;
  const measure = (brightness: (x: number, y: number) => number) => {
    const bytes = Uint8Array.from({ length: size * size * 4 }, (_, index) => {
      const point = Math.floor(index / 4);
      return brightness(point % size, Math.floor(point / size));
    });
    return getSharpness({ buffer: bytes.buffer, width: size, height: size, pixelFormat: 'BGRA' });
  };
  const slope = measure((x, y) => 10 * x + 5 * y);
  const stripes = measure((x) => (x % 4 < 2 ? 100 : 120));
  const squares = measure((x, y) => ((x + y) % 2 ? 0 : 255));
  expect(slope).toBe(0);
  expect(stripes).toBeGreaterThan(10);
  expect(squares).toBeGreaterThan(stripes);
});
