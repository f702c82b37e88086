import { mergeTexts } from './mergeTexts';

test.each([
  ['a|b', 'a|b', 'a|x', 'a|x'],
  ['a|b|c', 'a|b', 'x|b', 'x|b|c'],
  ['x|a|b', 'a|b', 'a|b|c', 'x|a|b|c'],
  ['', '', 'a', 'a'],
  ['b', '', 'a', 'b|a'],
  ['a+', 'a', 'a-', 'a+|a-'],
  ['a。b。', 'a。', 'a。c。', 'a。b。c。'],
  ['a+。', 'a。', 'a-。', 'a+。a-。'],
  ['a|b', 'a', '', '|b'],
])('the text %s, changed from %s to %s, becomes %s', (newest, before, after, merged) => {
  const [one = '', two = '', three = ''] = [newest, before, after].map((it) =>
    it.replaceAll('|', '\n'),
  );
  expect(mergeTexts(one, two, three).replaceAll('\n', '|')).toBe(merged);
});
