import { AppLang, type TextParams, translate } from '@/i18n';
import {
  findLeaveType,
  mapById,
  type TeacherApplySettingEx,
  type TeacherLeaveApply,
  buildLeavePeriods,
  buildLeaveTimeHoursOptions,
  getDateWeekInfo,
  getDisplayMessage,
  getLeaveTimeRange,
  getSortedLeaveTypeSettingList,
  isNotInSummerRange,
  validateLeave,
} from '.';

const t = (key: string, params?: TextParams) => translate(AppLang.JP, key, params);
const leaveType = (id: number, more: object) => ({ ...findLeaveType({}, id), ...more });

test.each([
  [480, 1, [1, 2, 3, 4, 5, 6, 7, 8]],
  [480, 3, [3, 6]],
  [450, 2, [2, 4, 6]],
  [90, 2, []],
  [480, 0, []],
])('a day of %s minutes has room for hours in steps of %s', (dailyWorkMinutes, unit, hours) => {
  const leaveTypeMap = mapById([leaveType(5, { timeUnitInHours: unit })]);
  expect(buildLeaveTimeHoursOptions({ leaveTypeMap, dailyWorkMinutes }, 5)).toEqual(hours);
  expect(buildLeaveTimeHoursOptions({ leaveTypeMap, dailyWorkMinutes }, 6)).toEqual([]);
});

test('leave types stand by their code, and their periods by the time of day', () => {
  const types = [
    leaveType(5, { code: '10' }),
    leaveType(9, { code: '1' }),
    leaveType(3, { code: '1', timeUnitEnable: true, allDayEnable: true, morningEnable: true }),
  ];
  const sorted = getSortedLeaveTypeSettingList({ leaveTypeMap: mapById(types) });
  expect(sorted.map(({ id }) => id)).toEqual([3, 9, 5]);
  expect(sorted.map(buildLeavePeriods)).toEqual([[1, 3, 4], [], []]);
});

const required = 'TEACHER_ATTENDANCE_APPLY_ITEM_REQUIRED';
test.each<[string, Partial<TeacherLeaveApply>, string | undefined]>([
  ['a compensatory leave without its worked holiday', { leaveType: 2 }, required],
  ['a late arrival without its time', { leaveType: 8 }, required],
  ['no reason', { leaveType: 1, reason: '' }, required],
  ['hours without a beginning', { leavePeriod: 4, leaveTimeHours: 2 }, required],
  ['hours without their number', { leavePeriod: 4, leaveTimeStart: '09:00' }, required],
  [
    'hours that end at midnight',
    { leavePeriod: 4, leaveTimeStart: '16:00', leaveTimeHours: 8 },
    'TEACHER_ATTENDANCE_APPLY_LEAVE_TIME_INVALID',
  ],
  [
    'hours that end before',
    { leavePeriod: 4, leaveTimeStart: '15:59', leaveTimeHours: 8 },
    undefined,
  ],
])('%s', (_, leave, message) => {
  const setting = {
    overtimeDateRequired: true,
    delayOrEarlyTimeRequired: true,
    reasonRequired: true,
  };
  expect(validateLeave({ reason: '私用', ...leave }, setting)).toBe(message);
});

test('a refusal has its text, with the titles of the institution where it names them', () => {
  // Only the titles are read.
  const setting = { leaveSetting: { overtimeDateTitle: '振替出勤日' } } as TeacherApplySettingEx;
  const messageOf = (msgKey?: string) => getDisplayMessage({ msgKey, setting, t });
  expect(messageOf('APPLY_NOT_FOUND')).toBe('TEACHER_ATTENDANCE_APPLY_NOT_EXISTS');
  expect(messageOf('LEAVE_COMPENSATORY_OVERTIMEDATE_REQUIRED')).toBe(
    '振替出勤日を入力してください。',
  );
  expect(messageOf('OVERTIMEDATE_YEAR_SHOULD_PRECEDE_LEAVEDATE_YEAR')).not.toMatch(/{{|undefined/);
  expect(['constructor', 'APPLY_NOT_EXIST', undefined].map(messageOf)).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
});

test('both ends belong to the summer', () => {
  const range = { startDate: '2026-07-01T00:00:00+09:00', endDate: '2026-09-30' };
  const days = ['2026-06-30', '2026-07-01', '2026-09-30', '2026-10-01'];
  expect(days.map((day) => isNotInSummerRange(range, day))).toEqual([true, false, false, true]);
});

test('times of leave read as people write them', () => {
  const leave = { leaveTimeStart: '09:00:00', leaveTimeHours: 2 };
  expect(getLeaveTimeRange(leave, t)).toBe('09:00 ~ 11:00（2時間）');
  expect(getLeaveTimeRange({ leaveTimeStart: '09:00' }, t)).toBe('');
  expect(getDateWeekInfo('2026-06-10')).toEqual({ date: '2026/06/10', week: 'QK_WEDNESDAY' });
});
