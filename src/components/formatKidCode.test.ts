import { formatKidCode } from '@/components/formatKidCode';

test.each([
  [7, '（07）'],
  ['0012', '（12）'],
  ['', ''],
  [undefined, ''],
  [0, ''],
  [12345, ''],
])('a kid code of %p in brackets', (code, text) => {
  expect(formatKidCode(code, true)).toBe(text);
});
