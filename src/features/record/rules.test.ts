import type { ClassRecord, KidAttendance } from '@/core/records/classRecords';
import { AppLang } from '@/i18n';
import { translate } from '@/i18n/translate';
import { isAllAttend } from './components/fields/RecordAttend';
import { type RecordDraft, toRequest, toUpdate } from './recordDraft';
import { checkRecordItemMaxLength, getShownItems } from './recordItems';

const [present, sick, late] = [1, 2, 5] as const;
const kid = (id: number, attendState: KidAttendance['attendState']) => ({
  id,
  name: `園児${id}`,
  attendState,
});
const derived = [kid(1, present), kid(2, sick), kid(3, present)];

test.each([
  ['as announced', {}, [kid(2, sick)]],
  ['one more is late', { 3: late }, [kid(2, sick), kid(3, late)]],
  ['one has come after all', { 2: present }, [kid(2, present)]],
  ['nothing is known of one', { 1: null }, [kid(1, null), kid(2, sick)]],
])('the service hears of the kids who are not plainly present: %s', (_, changes, sent) => {
  const record = { kidAttendDetails: derived } as unknown as ClassRecord;
  expect(toRequest(record, changes).kidAttendDetails).toEqual(sent);
});

test('a kid without a state does not count as missing', () => {
  expect([[], [kid(1, present), kid(2, 0), kid(3, null)], derived].map(isAllAttend)).toEqual([
    true,
    true,
    false,
  ]);
});

const setting = {
  isShowSpecialRecord: true,
  shownItems: getShownItems({
    isShowItem2: 0,
    isShowItem3: 1,
    item2Name: '保健',
    item3Name: '反省',
  }),
};
const long = { specialRecord: 'あ'.repeat(121), item2: 'あ'.repeat(501), item3: 'あ'.repeat(501) };

test.each([
  [{ specialRecord: 'あ'.repeat(120), item3: 'あ'.repeat(500) }, undefined],
  [
    { specialRecord: '😀'.repeat(61) },
    '「出欠席に関する特記事項」の内容は120文字以内で入力してください。',
  ],
  [long, '「出欠席に関する特記事項」の内容は120文字以内で入力してください。'],
  [{ ...long, specialRecord: null }, '「反省」の内容は500文字以内で入力してください。'],
  [{ item2: long.item2 }, undefined],
])('the first text in sight that is too long is told of (%#)', (texts, message) => {
  const toJapanese = (key: string) => translate(AppLang.JP, key);
  expect(checkRecordItemMaxLength(texts as ClassRecord, setting, toJapanese)).toBe(message);
});

describe('an approval and a change of the content have stamps of their own', () => {
  const teacher = { id: 7, name: '小山 千鶴' };
  const record = {
    item1: '散歩',
    isConfirmed: false,
    confirmId: null,
    updateId: 1,
    kidAttendDetails: derived,
  } as unknown as ClassRecord;
  const approved = { isConfirmed: true, confirmId: 3 };

  test.each<[string, Partial<ClassRecord>, RecordDraft, object]>([
    ['nothing', {}, {}, { confirmId: null, updateId: 1 }],
    [
      'approved',
      {},
      { isConfirmed: true },
      { confirmId: 7, confirmName: '小山 千鶴', updateId: 1 },
    ],
    [
      'taken back',
      approved,
      { isConfirmed: false },
      { confirmId: null, confirmDate: null, updateId: 1 },
    ],
    ['a text', approved, { item1: '' }, { confirmId: 3, updateId: 7, updateName: '小山 千鶴' }],
    ['a state', {}, { 1: late }, { confirmId: null, updateId: 7 }],
  ])('%s', (_, before, changes, stamps) => {
    expect(toUpdate({ ...record, ...before }, changes, teacher)).toMatchObject(stamps);
  });
});
