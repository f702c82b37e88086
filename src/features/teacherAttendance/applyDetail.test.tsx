import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { onNotificationReceived } from '@/core/push/notificationReceived';
import { answerAlert, findAlert } from '@/testing/alerts';
import { nursery, settle } from '@/testing/nursery';
import { openAs } from '@/testing/openAs';
import { log } from '@/testing/operationLog';
import { ApplyDetail } from './screens/ApplyDetail';

const DELETE = 'DELETE teacher-apply/zt/:id';
const { alert } = window.device;

const endOfLog = () => JSON.parse(log.mock.lastCall?.[0].endContent);

type Application = (typeof nursery.data.staffApplications)[number];

function find(isWanted: (application: Application) => unknown) {
  const found = nursery.data.staffApplications.find((it) => it.teacherId === 2002 && isWanted(it));
  if (!found) throw new Error('There is no such application.');
  return found;
}
const findPending = () => find(({ admitStatus }) => admitStatus === 0);

const open = ({ id }: { id: unknown }, title = '年次有給休暇') =>
  openAs('teacher', <ApplyDetail />, { applyId: id, title });

async function choose(name: string) {
  await userEvent.press(screen.getByRole('button', { name: 'メニューを開く' }));
  await userEvent.press(screen.getByRole('menuitem', { name }));
}

test.each<[string, (application: Application) => unknown, string[], string[]]>([
  [
    'a late arrival has a time',
    ({ leaveApply }) => leaveApply?.delayOrEarlyTime,
    ['2026/06/02 火曜日', '10:30', '電車の遅延'],
    ['休暇区分'],
  ],
  [
    'hours of leave have their range',
    ({ leaveApply }) => leaveApply?.leaveTimeHours,
    ['時間単位', '15:00 ~ 17:00（2時間）'],
    ['振替出勤日'],
  ],
  [
    'a day off for a worked holiday names that',
    ({ leaveApply }) => leaveApply?.overtimeDate,
    ['終日', '振替出勤日', '2026/05/31 日曜日'],
    [],
  ],
  [
    'a correction names the punch',
    ({ punchApply }) => punchApply,
    ['打刻種類', '退勤', '修正の理由'],
    [],
  ],
  [
    'work on a holiday keeps the row of a free day that is not planned',
    ({ overtimeApply }) => overtimeApply && !overtimeApply.leaveDate,
    ['2026/05/17 日曜日', '振替休日（予定）'],
    [],
  ],
])('%s', async (_, isWanted, shown, missing) => {
  await open(find(isWanted));
  for (const text of shown) expect(screen.getByText(text)).toBeVisible();
  for (const text of missing) expect(screen.queryByText(text)).toBeNull();
});

test('an application is withdrawn once that is confirmed, and the work table follows', async () => {
  const application = findPending();
  const { opened } = await open(application, '有給');
  await choose('削除');
  expect(await findAlert()).toMatchObject({
    title: '休暇申請の削除',
    message: '休暇申請を削除します。よろしいですか。',
  });
  await act(() => alert.press('キャンセル'));
  expect(nursery.requests(DELETE)).toEqual([]);

  await choose('削除');
  await answerAlert('よろしいですか', 'OK');
  await settle();
  expect(nursery.data.staffApplications).not.toContain(application);
  expect(endOfLog()).toMatchObject({
    操作: '削除休暇申請',
    申請者: '桜井 あかね',
    '結果 ': '成功',
  });
  await waitFor(() => expect(opened).toEqual([{ name: 'teacherAttendance' }]));
});

test('a withdrawal whose answer was lost counts as one', async () => {
  const { opened } = await open(findPending());
  nursery.failures.next(DELETE, { done: true, cut: true });
  await choose('削除');
  await answerAlert('よろしいですか', 'OK');
  await waitFor(() => expect(opened).toEqual([{ name: 'teacherAttendance' }]));
  expect(alert.current()).toBeUndefined();
});

test('an approval that was faster keeps the application, and also tells whoever has gone on', async () => {
  const application = findPending();
  const { opened, unmount } = await open(application);
  application.admitStatus = 1;
  const slow = nursery.failures.next(DELETE, { hold: true });
  await choose('削除');
  await answerAlert('よろしいですか', 'OK');
  await unmount();
  slow.lift();
  await answerAlert('編集できません。');
  expect(endOfLog()['結果 ']).toBe('失敗: TEACHER_ATTENDANCE_APPLY_EDIT_FAIL');
  expect(opened).toEqual([]);
});

test('a decision shows at once, and nothing can be changed any more', async () => {
  const application = findPending();
  const { opened } = await open(application);
  await choose('編集');
  const form = { name: 'teacherLeaveApplyUpsert', params: { detail: { id: application.id } } };
  await waitFor(() => expect(opened).toMatchObject([form]));
  application.admitStatus = 1;
  const data = { extras: JSON.stringify({ category: 'teacherApply' }) };
  await act(() => onNotificationReceived.tell({ messageId: '1', data }));
  await settle();
  expect(screen.getByRole('button', { name: /^承認済/ })).toBeVisible();
  expect(screen.queryByRole('button', { name: 'メニューを開く' })).toBeNull();
});

test('an application without a form of its kind still shows its state', async () => {
  nursery.data.staffApplySettings = [];
  await open(findPending());
  expect(screen.getByText('（第1承認者）')).toBeVisible();
  expect(screen.queryByText('休暇日')).toBeNull();
});

test.each([999, 'x', '../context'])('a link to "%s" leads to no application', async (id) => {
  const body = { success: false, msgKey: 'APPLY_NOT_FOUND' };
  if (id === 'x') nursery.failures.next('GET teacher-apply/zt/:id', { body });
  await open({ id });
  expect(screen.getByText(/^選択した申請はすでに削除された/)).toBeVisible();
});
