/*
 * Sends requests as a signed-in principal and checks both the replies and the kept records. Each
 * test calls `open`, which signs in and hands out the request helpers together with `data`. A test
 * first picks a generated day or application by its state, then sends changes and reads the state
 * again. The steps within a test build on each other, so their order matters.
 */
import { createVisitor } from '../../visitor.ts';

const path = '/api/teaching/v4';

async function open() {
  const { nursery, send, signIn } = createVisitor();
  await signIn('principal');
  const { data } = nursery;
  /** The item of the code on the day that lies so many days ahead. */
  const findRecord = (
    code: number,
    isWanted: (record: (typeof data.applyRecords)[0]) => boolean,
  ) => {
    // A group id is the institution's id times 100 plus the item's code, so code 3 at institution
    // 301 gives 30103. The first match wins, and records are created day by day, so this is the
    // earliest fitting day.
    const found = data.applyRecords.find(
      (record) => record.groupId === 30_100 + code && isWanted(record),
    );
    if (!found) throw new Error('There is no such day.');
    return found;
  };
  const list = async (recordId: number) => {
    // Status 15 is 1 + 2 + 4 + 8, the bits of the four application states. Empty class and club
    // lists mean no filter, so the reply holds the whole day.
    const query = { recordId, classIds: [], clubIds: [], status: 15 };
    return (await send('POST', `${path}/applySnap/zt/list`, query)).body.data;
  };
  return { data, send, findRecord, list };
}

test('a monthly application can be cancelled for a day, and taken back', async () => {
  const { data, send, findRecord, list } = await open();
  const record = findRecord(3, ({ status }) => status === 2);
  const before = await list(record.id);
  const row = before.snapList.find(({ snapType }: { snapType: number }) => snapType === 2);
  const change = async (status: number, dayCancelSnapKidList: object[]) => {
    const month = { monthlySnapList: [row.id], usedDay: row.usedDay };
    // Without `snapIdList` the handler takes this as a change to a monthly application. It then
    // wants one kid in `dayCancelSnapKidList` for status 8 and none for status 1.
    const body = { status, daycareType: 3, recordId: record.id, dayCancelSnapKidList, ...month };
    return (await send('POST', `${path}/applySnap/zt/batchupdatestatus`, body)).body;
  };
  const detail = {
    goSchoolDate: row.monthlyGoSchoolTime,
    leaveSchoolDate: row.monthlyLeaveSchoolTime,
    holiday: null,
    snack: 1,
    eatSurvey: 0,
    milkSurvey: 0,
    extraClassroom: null,
    remark: '',
  };
  const kids = [{ kidId: row.kidId, detail }];
  const isCancelled = async () => {
    const { snapList } = await list(record.id);
    return snapList.find(({ id }: { id: number }) => id === row.id).snapStatus === 8;
  };
  expect(await change(8, kids)).toEqual({ success: true });
  expect(await isCancelled()).toBe(true);
  // The day is already in the list of cancelled days, so cancelling it again is refused and the
  // list stays as it was.
  expect(await change(8, kids)).toMatchObject({ msgKey: 'APPLY_MANAGEMENT_CANNOT_CANCEL_SNAP' });
  expect(await change(1, [])).toEqual({ success: true });
  expect(await isCancelled()).toBe(false);
  expect(data.applyMonthlySnaps.every(({ cancelledDays }) => cancelledDays.length === 0)).toBe(
    true,
  );
});

test('a teacher applies for kids who have not applied, while there is room', async () => {
  const { data, send, findRecord, list } = await open();
  const record = findRecord(2, ({ status, stopped }) => status === 2 && !stopped);
  const { snapList } = await list(record.id);
  const own = data.kids.filter(({ institutionId, classId }) => institutionId === 301 && classId);
  const others = own.filter(
    ({ id }) => !snapList.some((row: { kidId: number }) => row.kidId === id),
  );
  const add = async (recordId: number, kidIds: number[]) => {
    // Exactly what item 2 asks for. Leaving one out, or adding `goSchoolDate`, would fail in
    // `readChoices`.
    const detail = { leaveSchoolDate: '17:00', snack: 1, remark: '' };
    const snap = { detail, isTeacherApply: true, creatorEmail: 'principal@hidamari.example' };
    const applyKids = kidIds.map((kidId) => ({ kidId, recordId }));
    const body = { masterRecordId: recordId, applyKids, snap };
    return (await send('POST', `${path}/applySnap/zt`, body)).body;
  };
  const ids = (kids: { id: number }[]) => kids.map(({ id }) => id);
  // One kid has a row already and the other has not. The first is skipped without failing the
  // request, so one application is added.
  const reply = await add(record.id, [snapList[0].kidId, others[0]?.id ?? 0]);
  expect(reply.data.addedApplyKids).toHaveLength(1);
  expect((await list(record.id)).snapList).toHaveLength(snapList.length + 1);

  // Each request meets a different check: the kid added above, 21 kids for 20 places, a stopped
  // day, a day that is not open yet, and id 1, since record ids start at 70001. The stopped record
  // exists only if the day six ahead falls on Monday to Friday.
  const refusals = [
    await add(record.id, [others[0]?.id ?? 0]),
    await add(record.id, ids(others.slice(1, 22))),
    await add(findRecord(2, ({ stopped }) => stopped).id, ids(others.slice(1, 2))),
    await add(findRecord(2, ({ status }) => status === 1).id, ids(others.slice(1, 2))),
    await add(1, ids(others.slice(1, 2))),
  ];
  expect(refusals.map(({ msgKey }) => msgKey.replace('APPLY_MANAGEMENT_', ''))).toEqual([
    'APPLYING_EXIST',
    'NO_AVAIABLE_COUNT',
    'APPLYING_END',
    'UNAPPLYING',
    'RECORD_NOT_EXISTS',
  ]);
});

test('parents get the results of the day, or of every day, with a notice', async () => {
  const { data, send } = await open();
  const waiting = () =>
    data.applySnaps.filter(
      ({ institutionId, status, publicDate }) =>
        institutionId === 301 && status !== 1 && !publicDate,
    );
  // Finds a kid with at least two waiting results: a snap fits when an earlier one has the same
  // kid. With a single result, publishing one and publishing the rest could not be told apart.
  const kidId = waiting().find(
    (snap, at, all) => all.findIndex((other) => other.kidId === snap.kidId) < at,
  )?.kidId;
  const own = () => waiting().filter((snap) => snap.kidId === kidId);
  const count = own().length;
  const publish = (isPublishSnapForChildren: boolean) =>
    send('POST', `${path}/applySnap/publish`, {
      snapIdList: [own()[0]?.id],
      kidIdList: [kidId],
      isPublishSnapForChildren,
      noticeTitle: '申込結果',
      noticeTextContent: 'ご確認ください。',
    });
  await publish(false);
  expect(own()).toHaveLength(count - 1);
  await publish(true);
  expect(own()).toEqual([]);
  expect(data.notices.at(-1)).toMatchObject({ title: '申込結果', receiverStudent: [{ kidId }] });
});
