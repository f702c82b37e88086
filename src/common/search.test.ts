import { contains, kmpSearch, localeCompare } from './search';

test.each([
  ['さとう はな', 'ハナ', true],
  ['サトウ', 'ｻﾄｳ', true],
  ['がっこう', 'かつこ', true],
  ['xABCx', 'abc', true],
  ['Ｅmile', 'émi', true],
  ['佐藤', '佐', true],
  ['佐藤', '斎', false],
  ['さとう', 'さと お', false],
  ['', '', false],
  ['abc', '', true],
])('%j contains %j: %s', (text, pattern, isFound) => {
  expect(contains(text, pattern)).toBe(isFound);
});

test('finds the first place, also after a false start', () => {
  expect(kmpSearch('abcabd', 'abd')).toBe(3);
  expect(kmpSearch('aabaabaaa', 'aabaaa')).toBe(3);
  expect(kmpSearch('xABCx', 'abc', (a, b) => a === b)).toBe(-1);
});

test('empty texts sort first', () => {
  expect(['い', '', 'あ', null].toSorted((a, b) => localeCompare(a, b, 'ja'))).toEqual([
    '',
    null,
    'あ',
    'い',
  ]);
  expect([
    localeCompare('', undefined),
    localeCompare('', 'あ'),
    localeCompare('あ', null),
  ]).toEqual([0, -1, 1]);
});
