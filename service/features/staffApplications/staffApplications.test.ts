/*
 * Runs the applications of one teacher through the routes, from filing to a decision, and checks
 * the answers as well as the data behind them. Each test calls open for a visitor of its own, so
 * what one files does not count in another. Approval goes straight to decide instead of through a
 * route. The fixed dates and ids rely on the data that the visitor starts with.
 */
import { createVisitor } from '../../visitor.ts';
import { decide } from './decide.ts';

const path = '/api/teacher/v4';

async function open() {
  const { nursery, send, signIn } = createVisitor();
  await signIn('teacher');
  const { data } = nursery;
  const apply = async (applySettingId: number, type: number, part: object) => {
    const applicant = { teacherId: 2002, isInstead: false };
    const body = { applySettingId, type, ...applicant, ...part };
    return (await send('POST', `${path}/teacher-apply/zt`, body)).body;
  };
  const takeLeave = (leaveDate: string, more: object = {}) => {
    const leave = { leaveTypeId: 1, leaveType: 1, leavePeriod: 3, reason: '', ...more };
    return apply(401, 0, { leaveApply: { ...leave, leaveDate: `${leaveDate}T00:00:00.000Z` } });
  };
  const remaining = async (leaveTypeId: number) => {
    const body = { teacherId: 2002, leaveTypeId, leaveDateYear: 2026 };
    return (await send('POST', `${path}/teacher-leave/zt/remain-holiday`, body)).body.data;
  };
  const approve = (id: number) => {
    const application = data.staffApplications.find((it) => it.id === id);
    if (!application) throw new Error('There is no such application.');
    const decision = { operatorName: '小山 千鶴', now: new Date(), remark: '' };
    // One decision for each approver, since an application with two is not approved after the
    // first.
    for (const _ of application.approverIds) decide(data, application, true, decision);
  };
  return { data, send, apply, takeLeave, remaining, approve };
}

test('a leave takes a day, and once approved nobody changes it', async () => {
  const { data, send, takeLeave, remaining, approve } = await open();
  const { remainHolidayDays: before } = await remaining(1);
  expect(await takeLeave('2026-07-01')).toEqual({ success: true });
  // Only filed, not yet approved: a pending leave already takes its day.
  expect((await remaining(1)).remainHolidayDays).toBe(before - 1);

  // Expects a new application at the end of the list. With none there, id 0 makes approve throw.
  const id = data.staffApplications.at(-1)?.id ?? 0;
  approve(id);
  const { body } = await send('DELETE', `${path}/teacher-apply/zt/${id}`);
  expect(body).toEqual({ success: false, msgKey: 'CAN_CANCEL_FALSE' });
});

test('an application that cannot be had says why', async () => {
  const { data, apply, takeLeave, remaining } = await open();
  const worked = { overtimeDate: '2026-06-18T00:00:00.000Z', reason: '準備' };
  // Read before anything is filed, to have an overtime day that a compensatory leave can still
  // use.
  const [free] = (await remaining(2)).remainOvertimeList;
  const compensatory = { leaveTypeId: 2, leaveType: 2 };
  // One after the other, each breaking a different rule. The first and the last need a leave that
  // the teacher already has on 2026-06-18: another leave repeats it, and work on a holiday meets
  // it.
  const refusals = [
    await takeLeave('2026-06-18'),
    await takeLeave('2026-07-02', { leaveTypeId: 77 }),
    await takeLeave('2026-10-01', { leaveTypeId: 6, leaveType: 6 }),
    await takeLeave('2026-07-02', compensatory),
    await takeLeave('2026-07-02', { ...compensatory, overtimeDate: '2026-07-05T00:00:00.000Z' }),
    await apply(403, 2, { overtimeApply: worked }),
  ];
  expect(refusals.map(({ msgKey }) => msgKey)).toEqual([
    'PERIOD_REPEAT_LEAVE',
    'LEAVE_TYPE_NOT_FOUND',
    'LEAVE_OUT_OF_SUMMER_RANGE',
    'LEAVE_COMPENSATORY_OVERTIMEDATE_REQUIRED',
    'LEAVE_COMPENSATORY_OVERTIMEDATE_INVALID',
    'PERIOD_MEANWHILE_OVERTIMEDATE_LEAVE',
  ]);

  const overtimeDate = `${free}T00:00:00.000Z`;
  // Succeeds on the day that was refused twice above, which also shows that a refused application
  // is not kept; otherwise this would be PERIOD_REPEAT_LEAVE.
  expect(await takeLeave('2026-07-02', { ...compensatory, overtimeDate })).toEqual({
    success: true,
  });
  // 1 is the closed status. The leave is for a day not used before, so the closed form is the
  // reason for the refusal.
  for (const setting of data.staffApplySettings) setting.status = 1;
  expect((await takeLeave('2026-07-03')).msgKey).toBe('SETTING_CLOSED');
});

test('an approved correction stands in the punches of its day', async () => {
  const { data, apply, approve } = await open();
  const punchDate = '2026-06-09T00:00:00.000Z';
  // Action 2 is the end of the day, so the approved time has to turn up in punchEnd.
  const punch = { punchAction: 2, punchDate, punchTime: '19:30', reason: '忘れました' };
  await apply(402, 1, { punchApply: punch });
  approve(data.staffApplications.at(-1)?.id ?? 0);
  const day = data.staffPunches.find((it) => it.teacherId === 2002 && it.date === '2026-06-09');
  expect(day?.punchEnd).toBe('19:30');
});
