import { fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { answerAlert } from '@/testing/alerts';
import { nursery, renderWithApp, settle } from '@/testing/nursery';
import { bodies, openAs } from '@/testing/openAs';
import { log } from '@/testing/operationLog';
import { press } from '@/testing/press';
import { Attendance } from './screens/Attendance';
import { DayAttendance } from './screens/DayAttendance';

// States are chosen from a list there, in place of a wheel.
jest.mock('@/core/appInfo', () => ({ ...jest.requireActual('@/core/appInfo'), isIos: false }));

beforeEach(() => {
  nursery.data.leaves = [];
});
const logged = (member: 'startContent' | 'endContent') =>
  log.mock.calls.flatMap(([record]) => (record[member] ? [JSON.parse(record[member])] : []));

/** Of these the first has been recorded today, the second not. */
const [panda, elephant] = [4013, 4015];
const day = '2026-06-10';
const SAVE = 'POST attendance';
const LIST = 'POST attendance/byday';

const paramsOf = (classId: number) => ({ classId, day: '2026-06-09T15:00:00.000Z' });
const open = (classId: number) => openAs('principal', <DayAttendance />, paramsOf(classId));

/** The kids of a class in the order of the list. */
function kidsOf(classId: number) {
  const kids = nursery.data.kids.filter((kid) => kid.classId === classId && !kid.withdrawDate);
  return kids as [(typeof kids)[0], (typeof kids)[0], (typeof kids)[0], (typeof kids)[0]];
}
const colleagueRecords = (kidId: number, attendState: number) =>
  nursery.colleague('teacher')('POST /api/teaching/v4/attendance', {
    deleteList: [],
    upsertList: [{ kidId, day, attendState }],
    updateFromFunc: 'attendance',
  });

function rowOf({ name }: { name: string }) {
  const row = screen.getByText(name).parent;
  if (!row) throw new Error(`${name} has no row.`);
  return within(row);
}
async function choose(kid: { name: string }, state?: string) {
  await fireEvent.press(rowOf(kid).getByRole('button'));
  if (state) await fireEvent.press(screen.getByRole('radio', { name: state }));
  await press('OK');
}
async function startFromMenu(action: string) {
  await press('メニューを開く');
  await fireEvent.press(await screen.findByRole('menuitem', { name: action }));
}
const startEdit = async () => {
  await startFromMenu('編集');
  await screen.findByRole('button', { name: '保存' });
};

test('only what was changed is saved, and "nothing" takes a record away', async () => {
  const [ill, back, none, unset] = kidsOf(panda);
  Object.assign(
    nursery.data.attendance.find((it) => it.classId === panda && it.date === day)!.states,
    {
      [unset.id]: null,
    },
  );
  await open(panda);
  await startEdit();
  expect(rowOf(unset).getByRole('button', { name: `${unset.name} 記録なし` })).toBeVisible();
  await choose(ill, '病欠');
  await choose(back, '遅刻');
  await choose(back, '出席');
  await choose(none, '記録なし');
  await choose(unset);
  nursery.failures.next(LIST, { status: 500 });
  await press('保存');
  await screen.findByRole('button', { name: 'メニューを開く' });

  expect(bodies(SAVE)).toEqual([
    {
      deleteList: [{ kidId: unset.id, day, attendState: null }],
      upsertList: [
        { kidId: ill.id, day, attendState: 2 },
        { kidId: none.id, day, attendState: 0 },
      ],
      updateFromFunc: 'attendance',
    },
  ]);
  const content = {
    操作: '編集',
    日付: day,
    園児: [ill, none, unset].map(({ name }) => name).join('、'),
  };
  expect([logged('startContent'), logged('endContent')]).toEqual([[content], [content]]);
  await settle();
  expect(rowOf(ill).getByText('病欠')).toBeVisible();
});

test('what a colleague has recorded since the list was loaded stays', async () => {
  const [own, sick, touched] = kidsOf(elephant);
  await (await open(elephant)).unmount();
  await colleagueRecords(sick.id, 2);
  await colleagueRecords(touched.id, 9);

  const reload = nursery.failures.next(LIST, { hold: true });
  await renderWithApp(<DayAttendance />, { params: paramsOf(elephant) });
  await screen.findByText(own.name);
  await startEdit();
  await choose(own, '出席');
  await choose(touched);
  reload.lift();
  await waitFor(() => expect(rowOf(sick).getByText('病欠')).toBeVisible());

  await press('保存');
  await waitFor(() => expect(rowOf(touched).getByText('忌引')).toBeVisible());
  const upsertList = [{ kidId: own.id, day, attendState: 1 }];
  expect(bodies(SAVE)).toEqual([{ deleteList: [], upsertList, updateFromFunc: 'attendance' }]);
});

test('a class opens with what its card has shown, and offers to reload what stayed old', async () => {
  const [kid] = kidsOf(panda);
  await (await openAs('principal', <Attendance />)).unmount();
  await colleagueRecords(kid.id, 9);
  const list = nursery.failures.next(LIST, { hold: true, status: 500 });
  await renderWithApp(<DayAttendance />, { params: paramsOf(panda) });
  expect(screen.getByText(kid.name)).toBeVisible();
  list.lift();
  await answerAlert('');
  await press('再読み込み');
  await waitFor(() => expect(rowOf(kid).getByText('忌引')).toBeVisible());
});

test('a list that was asked for before a save does not turn it back', async () => {
  const [kid] = kidsOf(panda);
  await (await openAs('principal', <Attendance />)).unmount();
  const slow = nursery.failures.next(LIST, { hold: true, done: true });
  await renderWithApp(<Attendance />);
  await renderWithApp(<DayAttendance />, { params: paramsOf(panda) });
  await startEdit();
  await choose(kid, '病欠');
  await press('保存');
  await screen.findByRole('button', { name: 'メニューを開く' });
  slow.lift();
  await settle();
  expect(rowOf(kid).getByText('病欠')).toBeVisible();
});

test('a state chosen while a save runs is kept for the next one; a failed save keeps all', async () => {
  const [first, second] = kidsOf(panda);
  await open(panda);
  await startEdit();
  await choose(first, '病欠');
  nursery.failures.next(SAVE, { status: 500 });
  await press('保存');
  await answerAlert('');
  await settle();
  expect(rowOf(first).getByText('病欠')).toBeVisible();
  expect(logged('endContent')).toEqual([]);

  const save = nursery.failures.next(SAVE, { hold: true });
  await press('保存');
  await choose(second, '忌引');
  save.lift();
  await settle();
  expect(rowOf(second).getByText('忌引')).toBeVisible();
  await press('保存');
  await screen.findByRole('button', { name: 'メニューを開く' });
  expect(bodies(SAVE).map((body) => JSON.stringify(body))).toEqual([
    expect.stringContaining(`"upsertList":[{"kidId":${first.id},"day":"${day}","attendState":2}]`),
    expect.stringContaining(`"upsertList":[{"kidId":${first.id},"day":"${day}","attendState":2}]`),
    expect.stringContaining(`"upsertList":[{"kidId":${second.id},"day":"${day}","attendState":9}]`),
  ]);
});

test('a day is filled from the leave contacts once the teacher agrees', async () => {
  const kids = kidsOf(panda);
  await colleagueRecords(kids[0].id, 10);
  await open(panda);
  expect(rowOf(kids[0]).getByText('公欠')).toBeVisible();
  await startFromMenu('欠席連絡同期');
  await answerAlert('既存データは削除されます。', 'キャンセル');
  expect(bodies('POST attendance/class/:classId/sync')).toEqual([]);

  await startFromMenu('欠席連絡同期');
  await answerAlert('既存データは削除されます。');
  await waitFor(() => expect(rowOf(kids[0]).getByText('出席')).toBeVisible());
  expect(bodies('POST attendance/class/:classId/sync')).toEqual([
    {
      kidIds: kids.map(({ id }) => id),
      startDate: day,
      endDate: day,
      autoFill: true,
      updateFromFunc: 'attendance',
    },
  ]);
  expect([logged('startContent'), logged('endContent')].map(({ length }) => length)).toEqual([
    2, 1,
  ]);
});
