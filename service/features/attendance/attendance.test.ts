/*
 * Follows one kid through four situations and checks after each that the attendance list of the
 * day and the class record show the same state. The steps build on each other: nothing announced,
 * then a leave, then a state recorded by a teacher over it, then a sync that takes the recorded
 * state away again.
 */
import { createVisitor } from '../../visitor.ts';

test('attendance, leave contacts and class records tell the same of a kid', async () => {
  const { nursery, send, signIn } = createVisitor();
  await signIn('principal');
  const { data } = nursery;
  const record = data.classRecords.find(({ institutionId }) => institutionId === 301);
  const { classId = 0, recordDate: date = '' } = record ?? {};
  const kid = data.kids.find((it) => it.classId === classId && it.withdrawDate === null);
  const kidId = kid?.id ?? 0;
  // Any leave left over for the kid could change the first expected state.
  data.leaves = data.leaves.filter((leave) => leave.kidId !== kidId);

  type Kids = { id: number; attendState: number }[];
  const stateIn = (kids: Kids) => kids.find(({ id }) => id === kidId)?.attendState;
  const path = '/api/teaching/v4';
  async function states() {
    const list = { date, classIds: [classId], orderFields: 'code,furiGana', orderDirect: 'asc' };
    const byDay = await send('POST', `${path}/attendance/byday`, {
      ...list,
      onlyKidsInTheMonth: true,
    });
    const inRecord = await send('GET', `${path}/classrecords/zt/${record?.id}`);
    return [stateIn(byDay.body.data[0].kids), stateIn(inRecord.body.data.kidAttendDetails)];
  }
  expect(await states()).toEqual([1, 1]);

  const [leave] = data.leaves;
  if (!leave) throw new Error('There are no leave contacts.');
  const start = new Date(`${date}T00:00`);
  // 86,399 seconds after midnight is 23:59:59, so the leave covers the whole day and does not
  // touch the next.
  const end = new Date(start.getTime() + 86_399_000);
  const days = { leaveStartDate: start.toISOString(), leaveEndDate: end.toISOString() };
  data.leaves.push({ ...leave, kidId, content: 0, reason: 1, ...days });
  expect(await states()).toEqual([2, 2]);

  await send('POST', `${path}/attendance`, {
    deleteList: [],
    upsertList: [{ kidId, day: date, attendState: 10 }],
    updateFromFunc: 'attendance',
  });
  // A recorded state wins over the announced leave, which is still there.
  expect(await states()).toEqual([10, 10]);

  await send('POST', `${path}/attendance/class/${classId}/sync`, {
    kidIds: [kidId],
    startDate: date,
    endDate: date,
    autoFill: true,
    updateFromFunc: 'attendance',
  });
  // The sync removes the recorded 10, so the announced 2 shows again.
  expect(await states()).toEqual([2, 2]);
});
