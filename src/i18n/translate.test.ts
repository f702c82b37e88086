import { i18nKeys } from './i18nKeys';
import { textTables } from './texts';
import { fillMarkers, translate } from './translate';

test('no key stands in two tables', () => {
  const keys = Object.values(textTables).flatMap((table) => Object.keys(table));
  const repeated = keys.filter((key, index) => keys.indexOf(key) !== index);
  expect(repeated).toEqual([]);
});

test.each([
  ['a text', 'QK_OK', 'OK', 'Ok'],
  ['empty English', 'QK_PROXY_ADD', '代理登録', '代理登録'],
  ['no English', 'INPUT_INVALID', '無効な入力です。', '無効な入力です。'],
  ['one blank as English', 'QK_STATISTICS_PERSON', '人', ' '],
  ['one full-width blank as English', 'QK_MEMO_EDIT_PLACEHOLDER', 'メモです。', '\u3000'],
  ['a line break alone', 'DELETE_USER_INFORMATION_CONTENT2', '\n', '\n'],
  ['a key with a hyphen', 'KID_MANAGEMENT_TITLE_DAYCARE_STAGE_-1', '0歳', '0 years old'],
  ['free text', '山田 花子', '山田 花子', '山田 花子'],
  ['the name of an inherited member', 'constructor', 'constructor', 'constructor'],
  ['the empty text', '', '', ''],
  ['no key', undefined, '', ''],
])('%s', (_, key, japanese, english) => {
  expect(translate('ja-jp', key)).toBe(japanese);
  expect(translate('en-us', key)).toBe(english);
  expect(translate(undefined, key)).toBe(english);
});

describe('placeholders', () => {
  const { TASK_REPLY_COUNT, TASK_REPLY_DES, WELCOME } = i18nKeys;

  test.each([
    ['a number', TASK_REPLY_COUNT, { count: 3 }, '返信（3件）'],
    [
      'signs that replacing treats specially',
      WELCOME,
      { userName: '$&$1' },
      '$&$1さん、ようこそ！',
    ],
    ['an absent value', WELCOME, { userName: undefined }, 'さん、ようこそ！'],
    ['a name that is not given', WELCOME, { name: '花子' }, '{{userName}}さん、ようこそ！'],
    [
      'a value that names a later one',
      TASK_REPLY_DES,
      { sender: '{{time}}', time: '9:00', receiver: '花子' },
      '9:00 は 9:00 に 花子 に返信',
    ],
    ['free text', '{{count}}件', { count: 3 }, '{{count}}件'],
  ])('%s', (_, key, params, text) => {
    expect(translate('ja-jp', key, params)).toBe(text);
  });

  test('numbered markers', () => {
    const question = translate('ja-jp', i18nKeys.QK_FILE_BOX_MOVE_SUCCESS_INFO);
    expect(fillMarkers(question, 'a%20b$&.pdf', '園だより')).toBe(
      '「a%20b$&.pdf」を「園だより」に移動します。よろしいですか。',
    );
  });
});
