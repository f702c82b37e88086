import type { KidRecord } from '@/core/records/kids';
import type { LeaveRecord } from '@/core/records/leave';
import { translate } from '@/i18n';
import { groupLeavesByDay } from './groupLeavesByDay';
import { buildCustomize, calcKidStatus, getClassTexts } from './kidTexts';

test.each([
  [{ enrollmentDate: '2021-04-01', graduateDate: '2024-03-20' }, '卒園児'],
  [{ enrollmentDate: '2021-04-01', withdrawDate: '2024-03-31' }, '転退園児'],
  [{ enrollmentDate: '2022-04-01', withdrawDate: '2024-06-30' }, '在園児'],
  [{ enrollmentDate: '2025-03-31' }, '在園児'],
  [{ enrollmentDate: '2025-04-01' }, '未就園'],
  [undefined, '未就園'],
])('in the work year 2024 a kid with %j is %s', (enrollment, status) => {
  expect(translate('ja-jp', calcKidStatus(2024, enrollment))).toBe(status);
});

function leave(id: number, start: string, end: string | null, sendTime = ''): LeaveRecord {
  const leaveStartDate = new Date(`${start}T00:00`).toISOString();
  // The service may not know the end, whatever the type says.
  const leaveEndDate = (end && new Date(`${end}T23:59:59`).toISOString()) as string;
  return { id, leaveStartDate, leaveEndDate, sendTime } as LeaveRecord;
}

test('a leave contact stands under each of its days, the latest first', () => {
  const groups = groupLeavesByDay([
    leave(1, '2024-05-01', '2024-05-03', '2024-04-30T01:00:00Z'),
    leave(2, '2024-05-02', '2024-05-02', '2024-05-01T01:00:00Z'),
    leave(3, '2024-04-20', null),
  ]);
  expect(groups.map((group) => [group.leaveStartDate, group.list.map(({ id }) => id)])).toEqual([
    ['2024-05-03', [1]],
    ['2024-05-02', [2, 1]],
    ['2024-05-01', [1]],
    ['2024-04-20', [3]],
  ]);
});

test('a kid has the class of the year, and the clubs of every year in their order', () => {
  const club = (name: string, code: string, courseCode: string | null, courseId = 1) => ({
    code: 3,
    club: {
      id: 1,
      name,
      code,
      courseType:
        courseCode === null ? null : { id: courseId, code: courseCode, name: '課外', type: 2 },
    },
  });
  const kidClass = (year: number, code: number | null) => ({
    classId: year,
    code,
    class: { name: `${year}組`, classType: 1, year, grade: { name: '3歳児' } },
  });
  const kid = {
    kidClasses: [kidClass(2023, 1), kidClass(2024, null)],
    kidClubs: [
      club('サッカー', '10', '2'),
      club('体操', '9', '2'),
      club('英語', '1', '2', 0),
      club('', '1', '1'),
      club('バス', '5', null),
    ],
  } as KidRecord;
  expect(getClassTexts(kid, 2024)).toEqual([
    '3歳児 2024組 ',
    ' バス （03）',
    '課外 英語 （03）',
    '課外 体操 （03）',
    '課外 サッカー （03）',
  ]);
  expect(getClassTexts({ ...kid, kidClubs: null }, 2025)).toEqual([]);
});

test('only fields with a caption show, and a later caption counts', () => {
  const items = [
    { name: 'customer5', customer: '兄弟' },
    { name: 'customer3', customer: '医者' },
    { name: 'customer3', customer: 'かかりつけ医' },
    { name: 'customer1', customer: '' },
    { name: 'other', customer: '?' },
  ];
  const kid = { remark1: 'a', remark3: 'b' } as KidRecord;
  expect(buildCustomize(items, kid)).toEqual([
    { caption: 'かかりつけ医', value: 'b' },
    { caption: '兄弟', value: undefined },
  ]);
});
