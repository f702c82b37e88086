import { fireEvent, screen, userEvent } from '@testing-library/react-native';
import { answerAlert } from '@/testing/alerts';
import { loseAnswer } from '@/testing/loseAnswer';
import { nursery, settle } from '@/testing/nursery';
import { bodies, openAs } from '@/testing/openAs';
import { findAndPress, press } from '@/testing/press';
import { ApplyReply } from './screens/ApplyReply';
import { ApplySnap } from './screens/ApplySnap';
import { ApplySnapProxy } from './screens/ApplySnapProxy';
import { ApplySnapUpdate } from './screens/ApplySnapUpdate';
import { findSnap, logged } from './testing';

const email = 'principal@hidamari.example';
const PUBLISH = 'POST applySnap/publish';
const refusal = { body: { msgKey: 'APPLY_MANAGEMENT_RECORD_NOT_EXISTS' } };

test('an application is changed, and what was typed outlives a refusal', async () => {
  const { snap } = findSnap(2, ({ status }) => status === 1);
  Object.assign(snap.choices, { leaveSchoolDate: '17:30', snack: 1, remark: 'お願いします。' });
  await openAs('principal', <ApplySnapUpdate />, { id: snap.id, isDaySnap: true });
  // A colleague was faster with another part.
  Object.assign(snap.choices, { snack: 0 });
  await fireEvent.changeText(screen.getByDisplayValue('お願いします。'), '祖母が行きます。');
  await userEvent.press(screen.getByRole('checkbox', { name: /お迎え時間/ }));
  nursery.failures.next('PUT applySnap/zt', refusal);
  await press('保存');
  await answerAlert('申込が見つかりません。');
  expect(logged().at(-1)).toMatchObject({
    操作: '単日申込編集',
    お迎え時間: '17:30 -> 利用なし',
    おやつ: 'ON -> ON',
    メッセージ欄: 'お願いします。 -> 祖母が行きます。',
  });
  await press('保存');
  await settle();
  const sent = {
    snapId: snap.id,
    detail: { leaveSchoolDate: '利用なし', snack: 0, remark: '祖母が行きます。', daycareType: 2 },
    editorEmail: email,
  };
  expect(bodies('PUT applySnap/zt')).toEqual([sent, sent]);
  expect(snap.choices).toMatchObject({ leaveSchoolDate: null, remark: '祖母が行きます。' });
});

test('a deletion that the service refuses is told, and is no success', async () => {
  const { snap } = findSnap(2, () => true);
  await openAs('principal', <ApplySnap />, { id: snap.id, isDaySnap: true });
  const remove = async () => {
    await findAndPress('メニューを開く');
    await userEvent.press(await screen.findByRole('menuitem', { name: '削除' }));
    await answerAlert('申込者詳細を削除します。');
  };
  nursery.failures.next('POST batchdelete', refusal);
  await remove();
  await answerAlert('申込が見つかりません。');
  expect(logged().at(-1)).toMatchObject({ 結果: '失敗：申込が見つかりません。' });
  await remove();
  await settle();
  expect(bodies('POST batchdelete')).toEqual([[snap.id], [snap.id]]);
  expect(logged().at(-1)).not.toHaveProperty('結果');
});

test.each([
  ['the answer comes', undefined],
  ['the answer is lost', true],
  ['nothing has arrived at first', false],
])('who had applied already keeps it: %s', async (_, done) => {
  const { record, kid, snap } = findSnap(11, () => true);
  // Just before the teacher: that is not what the teacher has sent.
  if (done === false) snap.createdAt = new Date().toISOString();
  const { classId } = kid;
  const other = nursery.data.kids.find(
    ({ id, classId: own, withdrawDate }) =>
      own === classId &&
      !withdrawDate &&
      !nursery.data.applySnaps.some((it) => it.recordId === snap.recordId && it.kidId === id),
  );
  const { groupId, id: recordId, usedDay } = record;
  await openAs('principal', <ApplySnapProxy />, { groupId, recordId, usedDay });
  expect(screen.getByRole('button', { name: '保存' })).toBeDisabled();
  await findAndPress(/^園児を選択/);
  await findAndPress(/^クラス/);
  const className = nursery.data.classes.find(({ id }) => id === classId)?.name ?? '';
  await userEvent.press(await screen.findByRole('radio', { name: className }));
  for (const { name } of [kid, other ?? kid]) {
    await userEvent.press(await screen.findByRole('checkbox', { name: new RegExp(name) }));
  }
  await press('OK');
  await userEvent.press(screen.getAllByRole('radio', { name: 'なし' })[1]!);
  if (done !== undefined) nursery.failures.next('POST applySnap/zt', { cut: true, done });
  await press('保存');
  if (done === false) {
    await answerAlert('ネットワーク');
    await press('保存');
  }
  await answerAlert('なお、1名の園児は既に申込済みのため');
  expect(bodies('POST applySnap/zt').at(-1)).toEqual({
    masterRecordId: recordId,
    applyKids: [kid, other].map((it) => ({ kidId: it?.id, recordId })),
    snap: {
      detail: { eatSurvey: 1, milkSurvey: 0, remark: '' },
      isTeacherApply: true,
      creatorEmail: email,
    },
  });
  expect(logged().at(-1)).toMatchObject({
    園児名: `${kid.name}、${other?.name}`,
    給食注文: 'あり',
    牛乳注文: 'しない',
    結果: '成功',
  });
});

/** Opens the words to the parents of the kids of some decided applications for one day. */
async function openReply(count: number) {
  const { record, snap } = findSnap(2, ({ status }) => status === 2);
  const others = nursery.data.applySnaps.filter((it) => it !== snap && it.recordId === record.id);
  const snaps = [snap, ...others].slice(0, count);
  for (const it of snaps) Object.assign(it, { status: 2, publicDate: null });
  const kidList = snaps.map(({ kidId }) => {
    return { kidId, kidName: nursery.data.kids.find(({ id }) => id === kidId)?.name ?? '' };
  });
  const usedDay = new Date(2026, 5, 12).toISOString();
  await openAs('principal', <ApplyReply />, {
    recordId: record.id,
    snapIdList: snaps.map(({ id }) => id),
    kidList,
    usedDay,
    recordName: '夕方の預かり保育',
  });
  return { snaps, kidList };
}

test('the words to the parents follow the chosen applications until somebody changes them', async () => {
  const { snaps, kidList } = await openReply(1);
  const choose = (name: string) => userEvent.press(screen.getByRole('radio', { name }));
  expect(screen.getByDisplayValue(/^06月12日（金）の申込の結果が公開されました。/)).toBeVisible();
  await choose('未連絡のすべての申込');
  const content = screen.getByDisplayValue(/^申込の結果が公開されました。/);
  await fireEvent.changeText(content, ' ');
  expect(screen.getByRole('button', { name: '送信' })).toBeDisabled();
  await choose('06/12分の申込');
  await fireEvent.changeText(screen.getByDisplayValue(/^06月12日/), ' ご確認ください。\n');
  await choose('未連絡のすべての申込');

  nursery.failures.next(PUBLISH, refusal);
  await press('送信');
  await answerAlert('申込が見つかりません。');
  expect(logged().at(-1)).toMatchObject({ 結果: '失敗：申込が見つかりません。' });
  await press('送信');
  await settle();
  const [, sent] = nursery.requests(PUBLISH);
  expect(sent?.headers).toHaveProperty('ignoreretry', 'true');
  expect(sent?.body).toEqual({
    snapIdList: snaps.map(({ id }) => id),
    kidIdList: kidList.map(({ kidId }) => kidId),
    isPublishSnapForChildren: true,
    noticeTitle: '申込結果',
    noticeTextContent: 'ご確認ください。',
  });
});

test.each([
  ['the same words', '申込結果', undefined],
  [
    'others',
    'お詫び',
    '保護者へは変更前の内容ですでに連絡されています。変更した内容は送信されていません。',
  ],
])('parents are told once, though nobody could say so before %s', async (_, title, message) => {
  await openReply(2);
  await loseAnswer(PUBLISH, 'POST applySnap/zt/list', () => press('送信'));
  await fireEvent.changeText(screen.getByDisplayValue('申込結果'), title);
  await press('送信');
  await settle();
  expect(nursery.requests(PUBLISH)).toHaveLength(1);
  expect(window.device.alert.current()?.message).toBe(message);
  expect(logged().at(-1)).toMatchObject({ 操作: '単日保護者へ結果連絡' });
});

test.each([
  ['whom a colleague has told', { publicDate: '2026-06-10T00:00:00.000Z' }],
  ['whose result was taken back', { status: 1 } as const],
])('parents %s meanwhile leave the form before anything is sent', async (_, change) => {
  const { snaps, kidList } = await openReply(2);
  const [first, second] = snaps;
  Object.assign(first ?? {}, change);
  await press('送信');
  await answerAlert('申込が変更されたか、処理できません。');
  expect(bodies(PUBLISH)).toEqual([]);
  expect(screen.queryByText(kidList[0]?.kidName ?? '')).toBeNull();
  await press('送信');
  await settle();
  expect(bodies(PUBLISH)).toMatchObject([{ snapIdList: [second?.id], kidIdList: [second?.kidId] }]);
  expect(logged().at(-1)).toMatchObject({ 園児名: kidList[1]?.kidName });
});

test('words about an item that is gone can still be copied', async () => {
  await openReply(1);
  nursery.data.applyRecords = [];
  await fireEvent.changeText(screen.getByDisplayValue('申込結果'), 'お詫び');
  await press('送信');
  await answerAlert('申込が変更されたか、処理できません。', 'キャンセル');
  await settle();
  expect(screen.getByDisplayValue('お詫び')).toBeVisible();
  expect(bodies(PUBLISH)).toEqual([]);
});
