import { adjustOpacity, Layout } from '.';

test.each([
  ['#61AAEE', undefined, '#61AAEE33'],
  ['#61AAEE80', undefined, '#61AAEE33'],
  ['#abc', undefined, '#aabbcc33'],
  ['#abcd', undefined, '#aabbcc33'],
  ['#333', '80', '#33333380'],
  ['#12345', undefined, '#1234533'],
])('%s with the opacity %s', (color, alpha, result) => {
  expect(adjustOpacity(color, alpha)).toBe(result);
});

test('each width belongs to one size class', () => {
  const classify = (width: number) =>
    [
      Layout.getIsSmallDevice,
      Layout.getIsNormalDevice,
      Layout.getIsLargeDevice,
      Layout.getIsSuperLargeDevice,
    ].map((isOfClass) => Number(isOfClass(width)));
  expect([-1, 0, 320, 321, 767, 768, 1365, 1366].map(classify)).toEqual([
    [0, 0, 0, 0],
    [1, 0, 0, 0],
    [1, 0, 0, 0],
    [0, 1, 0, 0],
    [0, 1, 0, 0],
    [0, 0, 1, 0],
    [0, 0, 1, 0],
    [0, 0, 0, 1],
  ]);
});
