import { act, waitFor } from '@testing-library/react-native';
import { nursery, renderHookWithApp, signIn } from '@/testing/nursery';
import {
  addClassRecord,
  delClassRecord,
  getBasicInfoRecord,
  getClassRecordStaticOption,
  getLeave2Attendance,
  getRecord,
  getRecordList,
  getRecordSetting,
  isRepeat,
  updateClassRecord,
  updateConfirmInfo,
} from './api';
import { useRecordDetail } from './queries';

beforeEach(() => signIn());

const confirmation = {
  confirmId: 5,
  confirmName: '小山 千鶴',
  confirmDate: '2027-01-01T00:00:00.000Z',
};

function findRecord() {
  const record = nursery.data.classRecords.find(({ institutionId }) => institutionId === 301);
  if (!record) throw new Error('The nursery has no class record.');
  return record;
}

test('a class record is approved, changed, deleted and written anew', async () => {
  const { id, classId, recordDate } = findRecord();
  const query = { classIds: [classId], startDate: recordDate, endDate: recordDate };
  const day = {
    classId,
    recordDate,
    startDate: new Date(`${recordDate}T00:00:00.000`).toISOString(),
    endDate: new Date(`${recordDate}T23:59:59.999`).toISOString(),
  };
  await updateConfirmInfo(id, { confirmId: null, confirmName: null, confirmDate: null });
  expect((await getRecordList(query)).map((record) => record.isConfirmed)).toEqual([false]);
  await updateConfirmInfo(id, confirmation);
  const record = await getRecord(id);
  if (!record) throw new Error('The record is gone.');
  expect(record.isConfirmed).toBe(true);

  await updateClassRecord({ ...record, weather: '雪' });
  expect((await getRecord(id))?.weather).toBe('雪');
  expect(await isRepeat(day)).toEqual({ isRepeat: true });
  await delClassRecord(id);
  expect(await isRepeat(day)).toEqual({ isRepeat: false });

  const unconfirmed = { confirmId: undefined, confirmName: undefined, confirmDate: undefined };
  await addClassRecord({ ...record, id: undefined, ...unconfirmed });
  expect(await getRecordList(query)).toHaveLength(1);
});

test('a new record starts from the class and the institution', async () => {
  const { classId, recordDate } = findRecord();
  expect((await getBasicInfoRecord(classId)).id).toBe(classId);
  expect(await getLeave2Attendance(classId, recordDate)).not.toEqual([]);
  expect(await getRecordSetting()).toHaveProperty('isShowWeather');
  expect(await getClassRecordStaticOption()).toHaveProperty('nameDisplay');
});

test('a missing record is told after each time it was asked for, no record never', async () => {
  const { alert } = window.device;
  await renderHookWithApp(() => useRecordDetail(0));
  expect(nursery.journal).toEqual([]);

  const { result } = await renderHookWithApp(() => useRecordDetail(999_999));
  const message = 'データが存在しません。';
  await waitFor(() => expect(alert.current()?.message).toBe(message));
  alert.press('OK');
  expect(alert.current()).toBeUndefined();
  await act(() => result.current.refetch());
  await waitFor(() => expect(alert.current()?.message).toBe(message));
});
