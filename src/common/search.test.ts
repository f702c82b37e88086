import { contains, kmpSearch, localeCompare } from './search';

test.each([
  ['さとう はな', 'ハナ', true],
  ['サトウ', 'ｻﾄｳ', true],
  ['がっこう', 'かつこ', true],
  ['xABCx', 'abc', true],
  ['Ｅmile', 'émi', true],
  ['Øre', 'ore', true],
  ['人々', '〆', false],
  ['佐藤', '佐', true],
  ['佐藤', '斎', false],
  ['さとう', 'さと お', false],
  ['', '', false],
  ['abc', '', true],
])('%j contains %j: %s', (text, pattern, isFound) => {
  expect(contains(text, pattern)).toBe(isFound);
});

test('finds the same place as a plain search, however the pattern repeats itself', () => {
  const words = (length: number): string[] =>
    length ? words(length - 1).flatMap((word) => [`${word}a`, `${word}b`]) : [''];
  const isSame = (a: string, b: string) => a === b;
  for (const pattern of [...words(0), ...words(3), ...words(5)]) {
    const wrong = words(8).filter(
      (text) => kmpSearch(text, pattern, isSame) !== text.indexOf(pattern),
    );
    expect(wrong).toEqual([]);
  }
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
