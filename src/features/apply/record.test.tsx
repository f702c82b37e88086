import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { answerAlert } from '@/testing/alerts';
import { nursery, settle } from '@/testing/nursery';
import { bodies, openAs } from '@/testing/openAs';
import { press } from '@/testing/press';
import { ApplyRecord } from './screens/ApplyRecord/ApplyRecord';
import { findSnap, logged } from './testing';

const DECIDE = 'POST applySnap/zt/batchupdatestatus';
const LIST = 'POST applySnap/zt/list';

const open = (recordId: unknown, account = 'principal') =>
  openAs(account, <ApplyRecord />, { recordId });

const openTab = async (name: string) => {
  await userEvent.press(screen.getByRole('tab', { name }));
  await settle();
};

test('a decision is sent and logged, and a refused one is no success', async () => {
  const { snap, record, kid } = findSnap(2, ({ status }) => status === 1);
  // Nobody else is in the way.
  nursery.data.applySnaps = nursery.data.applySnaps.filter(
    (it) => it === snap || it.recordId !== record.id,
  );
  const { opened } = await open(record.id);
  expect(screen.getByRole('button', { name: '保護者へ結果連絡' })).toBeDisabled();
  await press('承認');
  await settle();
  expect(bodies(DECIDE)).toEqual([
    {
      status: 2,
      daycareType: 2,
      recordId: record.id,
      dayCancelSnapKidList: [],
      snapIdList: [snap.id],
    },
  ]);
  const entry = { '申込項目（名称）': '夕方の預かり保育（おやつつき）', 園児名: kid.name };
  expect(logged().at(-1)).toMatchObject({ 操作: '単日申込承認', ...entry, 結果: '成功' });
  expect(screen.queryByRole('button', { name: '承認' })).toBeNull();

  await press('保護者へ結果連絡');
  expect(opened).toEqual([
    {
      name: 'applyReply',
      params: {
        recordId: record.id,
        snapIdList: [snap.id],
        kidList: [{ kidId: kid.id, kidName: kid.name }],
        usedDay: record.usedDay,
        recordName: '夕方の預かり保育（おやつつき）',
      },
    },
  ]);

  // The parents were faster.
  snap.status = 8;
  await press('ｷｬﾝｾﾙ');
  await answerAlert('選択した園児の申込をキャンセルします。');
  await answerAlert('申込が変更されたか、処理できません。');
  await settle();
  expect(logged().at(-1)).toMatchObject({
    操作: '単日キャンセル',
    結果: '失敗：申込が変更されたか、処理できません。',
  });
  expect(screen.queryByRole('button', { name: 'ｷｬﾝｾﾙ' })).toBeNull();
  expect(screen.getByRole('button', { name: '元に戻す' })).toBeVisible();
});

test('a decision whose answer is lost counts when it is stored, and only then', async () => {
  const { snap, record } = findSnap(2, ({ status }) => status === 1);
  nursery.data.applySnaps = [snap];
  await open(record.id);
  nursery.failures.next(DECIDE, { cut: true });
  await press('承認');
  await answerAlert('ネットワーク');
  nursery.failures.next(DECIDE, { cut: true, done: true });
  await press('承認');
  await settle();
  expect(window.device.alert.current()).toBeUndefined();
  expect(logged().at(-1)).toMatchObject({ 操作: '単日申込承認', 結果: '成功' });
  expect(screen.getByRole('button', { name: '元に戻す' })).toBeVisible();
});

test('one decision at a time about a kid, and none by the old rows', async () => {
  const { snap, record } = findSnap(2, ({ status }) => status === 1);
  const told = nursery.data.applySnaps.find((it) => it.recordId === record.id && it !== snap);
  if (!told) throw new Error('Nobody else has applied.');
  nursery.data.applySnaps = [snap, Object.assign(told, { status: 2, publicDate: null })];
  await open(record.id);
  const reply = () => screen.getByRole('button', { name: '保護者へ結果連絡' });
  expect(reply()).toBeEnabled();

  const decision = nursery.failures.next(DECIDE, { hold: true });
  await press('承認');
  await press('却下');
  expect(screen.getByRole('button', { name: '承認' })).toBeBusy();
  expect(reply()).toBeDisabled();
  const list = nursery.failures.next(LIST, { hold: true });
  decision.lift();
  await waitFor(() => expect(nursery.requests(LIST)).toHaveLength(2));
  await press('却下');
  expect(reply()).toBeDisabled();
  list.lift();
  await settle();
  expect(bodies(DECIDE)).toHaveLength(1);
  expect(reply()).toBeEnabled();
  expect(screen.getAllByRole('button', { name: '元に戻す' })).toHaveLength(2);
});

test('an item tells to whom it is published, and its switch turns back after a failure', async () => {
  const { record } = findSnap(2, () => true);
  const [club] = nursery.data.clubs;
  const [own] = nursery.data.classes;
  if (!club || !own) throw new Error('There is no club.');
  club.id = own.id;
  for (const { clubIds } of nursery.data.teachers) clubIds.push(club.id);
  await open(record.id);
  await openTab('概要');
  expect(screen.getByText(new RegExp(own.name))).toBeVisible();
  expect(screen.queryByText(new RegExp(club.name))).toBeNull();

  const getSwitch = () => screen.getByRole('switch', { name: '新規受付停止' });
  const failure = nursery.failures.next('POST stop-status', { status: 500, hold: true });
  await fireEvent(getSwitch(), 'valueChange', true);
  expect(getSwitch()).toHaveProp('value', true);
  failure.lift();
  await answerAlert('内部エラー');
  expect(getSwitch()).toHaveProp('value', false);
  await fireEvent(getSwitch(), 'valueChange', true);
  await settle();
  expect(getSwitch()).toHaveProp('value', true);
  expect(bodies('POST stop-status').at(-1)).toEqual({ idList: [record.id], stopped: true });
});

test('who comes to a day care stands in a table that the service sorts', async () => {
  const { record } = findSnap(3, ({ status }) => status === 2);
  await open(record.id, 'teacher');
  expect(screen.queryByRole('button', { name: /^(承認|代理登録|保護者へ結果連絡)$/ })).toBeNull();
  await openTab('利用者リスト');
  const sorts = () =>
    nursery
      .requests(LIST)
      .flatMap(({ body }) => (body as { headerSort?: object }).headerSort ?? []);
  await userEvent.press(screen.getByRole('button', { name: /^朝/ }));
  await settle();
  await userEvent.press(screen.getByRole('button', { name: /^午後/ }));
  await settle();
  expect(sorts()).toEqual([
    { property: 'goSchoolTime', value: 'asc' },
    { property: 'goSchoolTime', value: 'desc' },
    { property: 'leaveSchoolTime', value: 'asc' },
  ]);

  const count = screen.getByText(/^利用予定者：[1-9]\d*人$/);
  nursery.failures.next(LIST, { status: 500 }, 2);
  for (const attempt of [1, 2]) {
    await userEvent.press(screen.getByRole('button', { name: /^午後/ }));
    await answerAlert('内部エラー');
    expect(sorts()).toHaveLength(3 + attempt);
    expect(count).toBeVisible();
  }
});

test.each(['5/../x', 99_999_999])('a record %s does not exist', async (recordId) => {
  await open(recordId);
  await answerAlert('データが存在しません。');
  expect(screen.queryByRole('tab', { name: '利用者リスト' })).toBeNull();
});
