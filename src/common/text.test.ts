import { checkEmail } from './email';
import { escape2Html, html2Escape } from './html';
import { convertSimpleMarkdown, convertSimpleMarkdownToHtml } from './markdown';
import { addAllNullIsNull, addNullAsZero, getSumFormula } from './numbers';
import { checkPostCode, formatPostCode, PostCodeFormat } from './postCodes';
import { passwordBook, simpleDecrypt, simpleEncrypt } from './shortCode';
import {
  customLeftPad,
  escapeRegExp,
  kidCodeFormatter,
  nth,
  replaceNewlineChar,
  safetyTrim,
  trimAllSpace,
} from './text';
import { convertToFullWidth, convertToHalfWidth } from './textWidth';

test('blanks and line breaks', () => {
  expect(trimAllSpace('あい\u3000う え')).toBe('あいうえ');
  expect(trimAllSpace('a+b|c')).toBe('abc');
  expect(safetyTrim(' あ い\u3000')).toBe('あ い');
  expect(replaceNewlineChar('a\r\nb\rc\n\nd')).toBe('a b c  d');
  expect([trimAllSpace, safetyTrim, replaceNewlineChar].map((trim) => trim(undefined))).toEqual([
    '',
    '',
    '',
  ]);
});

test.each([
  [5, '05'],
  ['007', '07'],
  [1234, '1234'],
  [12345, ''],
  ['00', ''],
  ['1a', ''],
  [-1, ''],
  [1.5, ''],
  [undefined, ''],
])('the kid code of %j is %j', (value, code) => {
  expect(kidCodeFormatter(value)).toBe(code);
});

test('texts are padded on the left', () => {
  expect(customLeftPad(7, 2)).toBe('07');
  expect(customLeftPad(0, 3)).toBe('000');
  expect(customLeftPad(1234, 2)).toBe('1234');
  expect(customLeftPad('a', 4, 'xy')).toBe('xyxa');
  expect([customLeftPad('', 2), customLeftPad(null, 2)]).toEqual(['', '']);
  expect([kidCodeFormatter(5, 3, 3), kidCodeFormatter(5, 3, 2)]).toEqual(['005', '']);
});

test('English ordinals', () => {
  expect([0, 1, 2, 3, 4, 11, 12, 13, 21, 22, 111, 113, 123].map(nth).join(' ')).toBe(
    '0th 1st 2nd 3rd 4th 11th 12th 13th 21st 22nd 111th 113th 123rd',
  );
});

test('escapes for expressions and HTML', () => {
  const odd = '.*+?^${}()|[]\\a';
  expect(new RegExp(`^${escapeRegExp(odd)}$`).test(odd)).toBe(true);
  expect(html2Escape(`<a href="x">'&'</a>`)).toBe(
    '&lt;a href=&quot;x&quot;&gt;&#39;&amp;&#39;&lt;/a&gt;',
  );
  expect(escape2Html('&LT;&amp;lt;&#39;')).toBe("<<'");
  expect(html2Escape(null) + escape2Html(undefined)).toBe('');
});

test.each([
  ['hana.sato+en@mail.example.jp', true],
  [`${'a'.repeat(64)}@example.jp`, true],
  [`${'a'.repeat(65)}@example.jp`, false],
  ['.hana@example.jp', false],
  ['hana..sato@example.jp', false],
  ['hana.@example.jp', false],
  ['hana@example', false],
  ['hana@-example.jp', false],
  ['hana@example-.jp', false],
  ['hana@sato@example.jp', false],
  ['hana@example.jp\n', false],
  ['はな@example.jp', false],
  [
    `a@${'b'.repeat(60)}.${'c'.repeat(60)}.${'d'.repeat(60)}.${'e'.repeat(60)}.${'f'.repeat(8)}`,
    true,
  ],
  [
    `a@${'b'.repeat(60)}.${'c'.repeat(60)}.${'d'.repeat(60)}.${'e'.repeat(60)}.${'f'.repeat(9)}`,
    false,
  ],
  ['', false],
  [undefined, false],
])('%j is an e-mail address: %s', (text, isEmail) => {
  expect(checkEmail(text)).toBe(isEmail);
});

test('post codes', () => {
  const { WithDash, WithoutDash } = PostCodeFormat;
  expect(checkPostCode('123-4567')).toBe(true);
  expect([checkPostCode('123-4567', WithDash), checkPostCode('1234567', WithDash)]).toEqual([
    true,
    false,
  ]);
  expect([checkPostCode('123-4567', WithoutDash), checkPostCode('1234567', WithoutDash)]).toEqual([
    false,
    true,
  ]);
  expect(formatPostCode('1234567')).toBe('123-4567');
  expect(formatPostCode('123-4567', true)).toBe('1234567');
  expect(formatPostCode('12-34567')).toBe('');
});

test('full and half width', () => {
  expect(convertToFullWidth('A1 ｱ~¥')).toBe('Ａ１\u3000ア～￥');
  expect(convertToHalfWidth('Ａ１\u3000ア～￥')).toBe('A1 ｱ~¥');
  expect(convertToFullWidth('ｶﾞ')).toBe('カ゛');
  expect(convertToHalfWidth('ガ漢😀')).toBe('ガ漢😀');
});

test('lines with links', () => {
  const text = 'see [help](page1) now\n\nbye [tip](page2 "a tip")';
  expect(convertSimpleMarkdown(text, ({ items }) => items)).toEqual([
    [
      { type: 'text', text: 'see ' },
      { type: 'link', title: 'help', link: 'page1' },
      { type: 'text', text: ' now' },
    ],
    [
      { type: 'text', text: 'bye ' },
      { type: 'link', title: 'tip', link: 'page2' },
    ],
  ]);
  expect(convertSimpleMarkdownToHtml('a & b\n[x](y"z)')).toBe(
    'a &amp; b<br/><a href="y&quot;z" target="_blank">x</a>',
  );
});

test('sums with gaps, and for spreadsheets', () => {
  expect([
    addAllNullIsNull(null, undefined),
    addAllNullIsNull(null, 2),
    addAllNullIsNull(3, null),
  ]).toEqual([null, 2, 3]);
  expect([addNullAsZero(null, null), addNullAsZero(1, 2)]).toEqual([0, 3]);
  expect(getSumFormula([])).toBe('SUM()');
  expect(getSumFormula(['A1', 'B2'])).toBe('SUM(SUM(A1,B2))');
  expect(getSumFormula(Array.from({ length: 256 }, () => 1))).toMatch(
    /^SUM\(SUM\([1,]{509}\),SUM\(1\)\)$/,
  );
});

test('short codes give their number back', () => {
  expect(new Set(passwordBook).size).toBe(62);
  expect([0, -5, 61, 62].map((number) => simpleEncrypt(number).length)).toEqual([0, 0, 1, 2]);
  const numbers = [1, 61, 62, 3843, 20240501, Number.MAX_SAFE_INTEGER];
  expect(numbers.map((number) => simpleDecrypt(simpleEncrypt(number)))).toEqual(numbers);
});
