import type { ApplyRecordSnapStatus, DaycareType } from '@/common/constant';
import { translate } from '@/i18n/translate';
import { buildStatusBody, getDecisions } from './screens/ApplyRecord/applicants/statusBody';
import { getAcceptanceText } from './screens/ApplyRecord/overview/acceptance';
import { getTimeWindows } from './screens/ApplyRecord/overview/timeWindows';
import { getTimeRange } from './snapForm/getTimeRange';
import { buildSnapChoices, createSnapForm } from './snapForm/snapForm';
import type { ApplyGroup, ApplyGroupDetail, ApplySnapDetail, ApplySnapRow } from './types';

const toTimes = ({ hours, minutes }: ReturnType<typeof getTimeRange>) =>
  hours.map((hour, index) => `${hour}:${minutes[index]?.join(' ')}`);

test.each([
  ['07:30,09:00', ['7:30 35 40 45 50 55', '8:0 5 10 15 20 25 30 35 40 45 50 55', '9:0']],
  ['07:58,09:03', ['7:58', '8:0 5 10 15 20 25 30 35 40 45 50 55', '9:0 3']],
  ['07:32,07:48', ['7:32 35 40 45 48']],
  ['07:30,07:30', ['7:30']],
  ['09:00,07:00', ['9:0']],
  [undefined, []],
])('between %s: %j', (range, times) => {
  expect(toTimes(getTimeRange(range))).toEqual(times);
});

const everything: ApplyGroupDetail = {
  goSchoolDate: ['07:30,08:30', '06:00,07:00'],
  leaveSchoolDate: ['14:30,18:30'],
  holiday: ['08:00,09:30'],
  holidayLeaveSchool: ['14:00,17:00'],
  snack: 1,
  eatSurvey: true,
  milkSurvey: 1,
  extraClassroom: ['A', 'B'],
  remark: 1,
};

function send(
  daycareType: DaycareType | null,
  detail: ApplyGroupDetail,
  snap?: Partial<ApplySnapDetail>,
) {
  const group = { daycareType, detail };
  const source = { isEdit: snap !== undefined, group, snap: snap as ApplySnapDetail };
  return buildSnapChoices(group, createSnapForm(source));
}

test('only what an item offers is sent', () => {
  const options = { snack: 0, eatSurvey: 1, milkSurvey: 1, extraClassroom: 'A', remark: '' };
  expect(send(3, everything)).toEqual({
    goSchoolDate: '07:30',
    leaveSchoolDate: '14:30',
    ...options,
  });
  expect(send(4, everything)).toEqual({ holiday: '08:00,14:00', ...options });
  expect(send(null, { eatSurvey: 1 })).toEqual({ eatSurvey: 1 });
  // An item that lacks its times.
  expect(send(1, {})).toEqual({ goSchoolDate: '利用なし' });
});

test('an application is sent back as it was read', () => {
  const { remark } = everything;
  // Outside of the times that are offered now.
  expect(send(3, { ...everything, snack: 0 }, { goSchoolDate: '05:17', milkSurvey: 1 })).toEqual({
    goSchoolDate: '05:17',
    leaveSchoolDate: '利用なし',
    eatSurvey: 0,
    milkSurvey: 1,
    extraClassroom: '',
    remark: '',
  });
  expect(send(4, { remark }, { holiday: '08:10,15:20', remark: ' 祖母 ' })).toEqual({
    holiday: '08:10,15:20',
    remark: ' 祖母 ',
  });
  expect(send(4, {}, { holiday: null })).toEqual({ holiday: '利用なし' });
});

const row = {
  id: 5,
  kidId: 7,
  usedDay: '2026-06-10T00:00:00+09:00',
  dayDaycareType: 3,
  daycareType: 1,
  monthlySnapId: 9,
  monthlyGoSchoolTime: '07:30',
  monthlyLeaveSchoolTime: '18:00',
  monthlyHoliday: '08:00,17:00',
  dayRecordSnack: 0,
  monthlyRecordSnack: 1,
} as ApplySnapRow;
const { usedDay } = row;
const ofDay = { snapIdList: [5] };
const ofChangedDay = { snapIdList: [5], monthlySnapList: [9], usedDay };
const ofMonth = { monthlySnapList: [5], usedDay };
const usualDay = {
  kidId: 7,
  detail: {
    goSchoolDate: '07:30',
    leaveSchoolDate: null,
    holiday: null,
    snack: 0,
    eatSurvey: 0,
    milkSurvey: 0,
    extraClassroom: null,
    remark: '',
  },
};

test.each([
  [1, 2, ofDay],
  [1, 8, ofDay],
  [3, 2, ofDay],
  [3, 4, ofDay],
  [3, 1, ofChangedDay],
  [3, 8, ofChangedDay],
  [2, 1, ofMonth],
  [2, 8, { ...ofMonth, dayCancelSnapKidList: [usualDay] }],
] as const)('an application of type %i gets status %i by %j', (snapType, status, members) => {
  expect(buildStatusBody({ ...row, snapType }, status, 3)).toStrictEqual({
    status,
    daycareType: 3,
    recordId: 3,
    dayCancelSnapKidList: [],
    ...members,
  });
});

test('what can be decided about an application', () => {
  const list = (isDaySnap: boolean) =>
    ([1, 2, 4, 8] satisfies ApplyRecordSnapStatus[]).map((snapStatus) =>
      getDecisions({ isDaySnap, snapStatus }),
    );
  expect(list(true)).toEqual([[2, 4, 8], [1, 8], [1], [1]]);
  expect(list(false)).toEqual([[8], [8], [], [1]]);
});

test.each([
  [{ type: 1, time: '17:00:00' }, '前日 17:00'],
  [{ type: 3, time: '09:00:00', days: 3 }, '3日前 09:00'],
  [{ type: 4, date: '2024-03-25T10:00:00', time: '08:00:00' }, '2024/03/25 10:00'],
  [{ type: 4 }, ' '],
  [{ type: 0, time: '08:00:00' }, 'なし '],
] as const)('%j means "%s"', (acceptance, text) => {
  expect(getAcceptanceText(acceptance, (...args) => translate('ja-jp', ...args))).toBe(text);
});

test('the nursery’s own day stands at one end of a window', () => {
  const detail = {
    ...everything,
    goSchoolEndDateIsStdTime: 1,
    leaveSchoolStartDateIsStdTime: 1,
    holidayEndDateIsStdTime: 0,
  };
  const list = (daycareType: DaycareType) =>
    getTimeWindows({ daycareType, detail } as ApplyGroup).map(({ text }) => text);
  expect([1, 2, 3, 4].map((type) => list(type as DaycareType))).toEqual([
    ['07:30~標準登園時間'],
    ['標準降園時間~18:30'],
    ['07:30~標準登園時間', '標準降園時間~18:30'],
    ['08:00~09:30', '14:00~17:00'],
  ]);
});
