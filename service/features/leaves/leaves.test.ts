import { createNursery } from '../../nursery.ts';
import { createVisitor } from '../../visitor.ts';

const leavePath = '/api/communication/v4/leave/zt';
const teacherName = '小山 千鶴';

test('a confirmed leave contact no longer waits anywhere', async () => {
  const { nursery, send, signIn } = createVisitor();
  await signIn('principal');
  const ownKids = nursery.data.kids.filter((kid) => kid.institutionId === 301 && kid.classId);
  const kidIds = ownKids.map(({ id }) => id);
  const waiting = async () => {
    const { body } = await send('POST', '/api/communication/v4/zt/home/data', {
      kidIds,
      isLoadAllComment: true,
    });
    const counts: { leaveCount: number }[] = body.data.normalKids;
    return counts.reduce((sum, { leaveCount }) => sum + leaveCount, 0);
  };
  const before = await waiting();
  const leave = nursery.data.leaves.find(
    ({ kidId, status }) => status === 0 && kidIds.includes(kidId),
  );
  if (!leave) throw new Error('No leave contact waits.');

  const approval = { leaveId: leave.id, teacherName };
  await send('POST', `${leavePath}/approve/${leave.id}`, approval);
  const { body } = await send('GET', `${leavePath}/${leave.id}`);
  expect(body.data).toMatchObject({ status: 1, kidName: expect.any(String) });
  expect(body.data.history.at(-1)).toMatchObject({ action: 1, actionTeacherName: teacherName });
  expect(await waiting()).toBe(before - 1);

  await send('POST', `${leavePath}/approve`, { kidIds, teacherName });
  expect(await waiting()).toBe(0);
  await send('DELETE', `/api/communication/v4/leave/${leave.id}`);
  const late = await send('POST', `${leavePath}/approve/${leave.id}`, approval);
  expect(late.body).toMatchObject({ msgKey: 'LEAVE_NOT_FOUND' });
});

test('a leave contact taken for a parent waits, and the class knows of it; nobody takes it twice', async () => {
  const now = new Date(2025, 3, 1, 8);
  const { nursery, send, signIn } = createVisitor(
    createNursery({ now: () => now, print: () => {} }),
  );
  await signIn('principal');
  const kid = nursery.data.kids.find(({ institutionId }) => institutionId === 301);
  const body = {
    institutionId: 301,
    kidId: kid?.id,
    kidName: kid?.name,
    content: 0,
    reason: 1,
    leaveStartDate: new Date(2025, 4, 12).toISOString(),
    leaveEndDate: new Date(2025, 4, 13, 23, 59, 59).toISOString(),
    memo: '',
    byBusDetail: [],
    userName: teacherName,
  };
  const flags = async () => {
    const startDate = new Date(2025, 4, 1).toISOString();
    const endDate = new Date(2025, 4, 31).toISOString();
    const query = { startDate, endDate, kidIds: [kid?.id] };
    return (await send('POST', `${leavePath}/leave-flag`, query)).body.data.unconfirmedDateList;
  };
  const attendance = async (day: string) => {
    const path = `/api/teaching/v4/classrecords/zt/class/${kid?.classId}/leave/attendance`;
    const kids: { id: number; attendState: number }[] = (await send('GET', `${path}?day=${day}`))
      .body.data;
    return kids.find(({ id }) => id === kid?.id)?.attendState;
  };
  expect(await flags()).toEqual([]);
  expect((await send('POST', leavePath, body)).body).toEqual({ success: true });
  expect(await flags()).toEqual([12, 13].map((date) => new Date(2025, 4, date).toISOString()));
  const days = ['2025-05-11', '2025-05-12', '2025-05-13', '2025-05-14'];
  expect(await Promise.all(days.map(attendance))).toEqual([1, 2, 2, 1]);
  const again = { ...body, leaveStartDate: body.leaveEndDate };
  expect((await send('POST', leavePath, again)).body.msgKey).toBe('LEAVE_REPEAT');
});
