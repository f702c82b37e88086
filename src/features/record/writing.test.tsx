import { fireEvent, screen, within } from '@testing-library/react-native';
import { answerAlert } from '@/testing/alerts';
import { nursery, settle } from '@/testing/nursery';
import { bodies, openAs } from '@/testing/openAs';
import { logged } from '@/testing/operationLog';
import { press } from '@/testing/press';
import { AddRecord } from './screens/AddRecord';
import { EditRecord } from './screens/EditRecord';

// States are chosen from a list there, in place of a wheel.
jest.mock('@/core/appInfo', () => ({ ...jest.requireActual('@/core/appInfo'), isIos: false }));

const [rabbit, panda] = [4012, 4013];
const day = '2026-06-10';
const ADD = 'POST classrecords/zt';
const UPDATE = 'PUT classrecords/zt';

const type = (label: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(label), text);
const getText = (label: string) => screen.getByLabelText(label).props.value;
const getSave = () => screen.getByRole('button', { name: '保存' });

async function chooseState({ name }: { name: string }, state: string) {
  const row = screen.getByText(new RegExp(`^${name}`)).parent;
  if (!row) throw new Error(`${name} has no row.`);
  await fireEvent.press(within(row).getByRole('button'));
  await fireEvent.press(screen.getByRole('radio', { name: state }));
  await press('OK');
}
async function chooseClass(name: string) {
  await press(/^クラス/);
  await fireEvent.press(await screen.findByRole('radio', { name }));
  await settle();
}
const openNew = () =>
  openAs('principal', <AddRecord />, { classId: rabbit, initDate: '2026-06-10T03:00:00.000Z' });

test('a new record tells of the kids who have not simply come', async () => {
  const [back, away, ill, well] = nursery.data.kids
    .filter(({ classId }) => classId === rabbit)
    .map(({ id, name, furiGana }) => ({ id, name, furiGana, attendState: 1 }));
  if (!back || !away || !ill || !well) throw new Error('The class is too small.');
  const announced = [{ ...back, attendState: 2 }, { ...away, attendState: 5 }, ill, well];
  nursery.failures.next('GET leave/attendance', { body: { data: announced } });
  await openNew();
  await type('天気を入力してください。', '晴れ');
  await type('今日の活動', '虫探し');
  await chooseState(back, '出席');
  await chooseState(ill, '病欠');
  await press('保存');
  await settle();

  expect(bodies(ADD)).toEqual([
    expect.objectContaining({
      classId: rabbit,
      className: 'うさぎ組',
      recordDate: day,
      weather: '晴れ',
      item1: '虫探し',
      creatorName: '小山 千鶴',
      isConfirmed: false,
      kidAttendDetails: [back, { ...away, attendState: 5 }, { ...ill, attendState: 2 }],
    }),
  ]);
  const content = { 操作: '新規', 対象日: '2026/06/10', クラス: 'うさぎ組' };
  expect(logged()).toEqual([content, content]);
});

test('a record that a colleague has written meanwhile is not written twice', async () => {
  const old = nursery.data.classRecords.find(({ classId }) => classId === rabbit);
  await openNew();
  await type('今日の活動', '虫探し');
  nursery.data.classRecords.push({ ...old!, id: 1, recordDate: day });
  await press('保存');
  await answerAlert('うさぎ組は2026/6/10の保育日誌がすでに存在します。');
  expect(window.device.alert.current()).toBeUndefined();
  await settle();
  expect(bodies(ADD)).toEqual([]);
  expect(getSave()).toBeDisabled();
  expect(getText('今日の活動')).toBe('虫探し');
  expect(logged()).toHaveLength(1);

  await chooseClass('ぱんだ組');
  expect(getText('今日の活動')).toBe('');
  await press('保存');
  await settle();
  expect(bodies(ADD)).toMatchObject([{ classId: panda, className: 'ぱんだ組' }]);
});

test('nothing is written about a class that did not load, until it has', async () => {
  await openNew();
  nursery.failures.next('GET basicInfo4Record', { status: 500 });
  await chooseClass('ぱんだ組');
  await answerAlert('内部エラー');
  await press('保存');
  await settle();
  expect(bodies(ADD)).toEqual([]);

  await press('再読み込み');
  await settle();
  await press('保存');
  await settle();
  expect(bodies(ADD)).toMatchObject([{ classId: panda, className: 'ぱんだ組' }]);
});

test('a failed save takes away neither what was typed nor what a colleague has done since', async () => {
  const record = nursery.data.classRecords.find(({ classId }) => classId === rabbit);
  if (!record) throw new Error('The class has no record.');
  Object.assign(record, { confirmId: null, confirmName: null, confirmDate: null });
  await openAs('principal', <EditRecord />, { recordId: record.id });
  await type('今日の活動', '虫探し');
  const approval = { confirmId: 5, confirmName: '高橋', confirmDate: '2026-06-10T00:00:00.000Z' };
  Object.assign(record, { ...approval, item2: '水分をとった。' });
  nursery.failures.next(UPDATE, { status: 500 });
  await press('保存');
  await answerAlert('操作に失敗しました。');
  await settle();
  expect(getText('今日の活動')).toBe('虫探し');
  expect(getText('健康・食事')).toBe('水分をとった。');

  await press('保存');
  await settle();
  expect(record).toMatchObject({
    ...approval,
    item1: '虫探し',
    item2: '水分をとった。',
    updateName: '小山 千鶴',
  });
  const content = { 操作: '編集', 対象日: expect.any(String), クラス: 'うさぎ組' };
  expect(logged()).toEqual([content, content, content]);
});
