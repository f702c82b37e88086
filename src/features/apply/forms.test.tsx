import { fireEvent, screen, userEvent } from '@testing-library/react-native';
import { answerAlert } from '@/testing/alerts';
import { nursery, settle } from '@/testing/nursery';
import { bodies, openAs } from '@/testing/openAs';
import { findAndPress, press } from '@/testing/press';
import { ApplyReply } from './screens/ApplyReply';
import { ApplySnap } from './screens/ApplySnap';
import { ApplySnapProxy } from './screens/ApplySnapProxy';
import { ApplySnapUpdate } from './screens/ApplySnapUpdate';
import { findSnap, logged } from './testing';

const email = 'principal@hidamari.example';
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

test('a teacher applies for kids; who had applied already keeps the own application', async () => {
  const { record, kid, snap } = findSnap(11, () => true);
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
  await press('保存');
  await answerAlert('なお、1名の園児は既に申込済みのため');
  expect(bodies('POST applySnap/zt')).toEqual([
    {
      masterRecordId: recordId,
      applyKids: [kid, other].map((it) => ({ kidId: it?.id, recordId })),
      snap: {
        detail: { eatSurvey: 1, milkSurvey: 0, remark: '' },
        isTeacherApply: true,
        creatorEmail: email,
      },
    },
  ]);
  expect(logged().at(-1)).toMatchObject({
    園児名: `${kid.name}、${other?.name}`,
    給食注文: 'あり',
    牛乳注文: 'しない',
    結果: '成功',
  });
});

test('the words to the parents follow the chosen applications until somebody changes them', async () => {
  const { snap, kid } = findSnap(2, ({ status }) => status === 2);
  snap.publicDate = null;
  await openAs('principal', <ApplyReply />, {
    snapIdList: [snap.id],
    kidList: [{ kidId: kid.id, kidName: kid.name }],
    usedDay: new Date(2026, 5, 12).toISOString(),
    recordName: '夕方の預かり保育',
  });
  const choose = (name: string) => userEvent.press(screen.getByRole('radio', { name }));
  expect(screen.getByDisplayValue(/^06月12日（金）の申込の結果が公開されました。/)).toBeVisible();
  await choose('未連絡のすべての申込');
  const content = screen.getByDisplayValue(/^申込の結果が公開されました。/);
  await fireEvent.changeText(content, ' ');
  expect(screen.getByRole('button', { name: '送信' })).toBeDisabled();
  await choose('06/12分の申込');
  await fireEvent.changeText(screen.getByDisplayValue(/^06月12日/), ' ご確認ください。\n');
  await choose('未連絡のすべての申込');

  nursery.failures.next('POST applySnap/publish', refusal);
  await press('送信');
  await answerAlert('申込が見つかりません。');
  expect(logged().at(-1)).toMatchObject({ 結果: '失敗：申込が見つかりません。' });
  // The parents are told, but the answer is lost: another press must not tell them again.
  nursery.failures.next('POST applySnap/publish', { cut: true, done: true });
  await press('送信');
  await answerAlert('ネットワークに接続していません。');
  await press('送信');
  await answerAlert('申込が変更されたか、処理できません。');
  const [, sent, ...others] = nursery.requests('POST applySnap/publish');
  expect(others).toEqual([]);
  expect(sent?.headers).toHaveProperty('ignoreretry', 'true');
  expect(sent?.body).toEqual({
    snapIdList: [snap.id],
    kidIdList: [kid.id],
    isPublishSnapForChildren: true,
    noticeTitle: '申込結果',
    noticeTextContent: 'ご確認ください。',
  });
});
