import type {
  ApplyLeave,
  PreferenceLeave,
  ShiftPreferenceDay,
  ShiftPreferenceOption,
} from '@/features/teacherShiftPreference/types';
import { dayFrom, dayText } from '../../data/dates.ts';
import type { NurseryData } from '../../data/index.ts';
import type { Start } from '../../data/shared.ts';
import type { Teacher } from '../../data/teachers.ts';
import { admitStatus, canChange, type StaffApplication } from '../staffApplications/records.ts';

/** How a teacher would like to work. */
interface ShiftPreferences {
  institutionId: number;
  teacherId: number;
  /** The months that have been handed in, "yyyy-MM". */
  submitted: string[];
  /** The times for the days of a week. */
  options: ShiftPreferenceOption[];
  days: { date: string; leave?: PreferenceLeave; time?: { startTime: string; endTime: string } }[];
}

export const monthOf = (date: string) => date.slice(0, 7);

function createDays(today: Date): ShiftPreferences['days'] {
  const isWorkday = (day: Date) => day.getDay() % 6 !== 0;
  const monthStart = new Date(today.getFullYear(), today.getMonth(), 1);
  const nextMonth = new Date(today.getFullYear(), today.getMonth() + 1, 1);
  const times = Array.from({ length: 31 }, (_, index) => dayFrom(monthStart, index))
    .filter((day) => day < nextMonth && isWorkday(day))
    .map((day) => ({ date: dayText(day), time: { startTime: '08:30:00', endTime: '17:30:00' } }));
  const [, early, off] = Array.from({ length: 14 }, (_, index) => dayFrom(nextMonth, index))
    .filter(isWorkday)
    .map(dayText);
  if (!early || !off) return times;
  const leave = {
    leaveTypeId: 1,
    leaveType: 1,
    leavePeriod: 3,
    reason: '家族の行事のため',
  } as const;
  return [
    ...times,
    { date: early, time: { startTime: '07:00:00', endTime: '16:00:00' } },
    { date: off, leave: { id: 1, leaveDate: off, ...leave } },
  ];
}

/** This month has been handed in, and the next one is begun. */
export const createShiftPreferences = ({ teachers, today }: Start): ShiftPreferences[] =>
  teachers.map(({ id: teacherId, institutionId }) => ({
    institutionId,
    teacherId,
    submitted: [monthOf(dayText(today))],
    options: [{ days: [1, 2, 3, 4, 5], startTime: '08:30:00', endTime: '17:30:00' }],
    days: createDays(today),
  }));

export function preferencesOf({ shiftPreferences }: NurseryData, teacher: Teacher) {
  const own = shiftPreferences.find(({ teacherId }) => teacherId === teacher.id);
  if (!own) throw new Error(`Teacher ${teacher.id} has no preferences.`);
  return own;
}

const toApplyLeave = (application: StaffApplication): ApplyLeave[] =>
  application.leaveApply
    ? [
        {
          ...application.leaveApply,
          leaveApplyId: application.id,
          teacherAdmitStatus: application.admitStatus,
          teacherAdmitCurrentStepIndex: application.stepIndex,
          canCancel: canChange(application),
          createTeacherId: application.createTeacherId,
          applyTeacherId: application.teacherId,
          isInstead: application.createTeacherId !== application.teacherId,
        },
      ]
    : [];

const isRejected = ({ teacherAdmitStatus }: ApplyLeave) =>
  teacherAdmitStatus === admitStatus.rejected;

/** The leave that has been applied for on a day; a rejected one shows while there is no other. */
export const appliedLeaveOn = (
  { staffApplications }: NurseryData,
  teacher: Teacher,
  date: string,
): ApplyLeave | undefined =>
  staffApplications
    .filter(({ teacherId, targetDate }) => teacherId === teacher.id && targetDate === date)
    .flatMap(toApplyLeave)
    .toSorted((one, other) => Number(isRejected(one)) - Number(isRejected(other)))[0];

/** Every day of the month that holds something. */
export function daysOf(data: NurseryData, teacher: Teacher, month: string): ShiftPreferenceDay[] {
  const { days } = preferencesOf(data, teacher);
  const applied = data.staffApplications.filter(
    ({ leaveApply, teacherId }) => leaveApply && teacherId === teacher.id,
  );
  const dates = [...days.map(({ date }) => date), ...applied.map(({ targetDate }) => targetDate)];
  return [...new Set(dates)]
    .filter((date) => monthOf(date) === month)
    .toSorted()
    .map((date) => {
      const { leave, time } = days.find((day) => day.date === date) ?? {};
      const applyLeave = appliedLeaveOn(data, teacher, date);
      return {
        date,
        ...(applyLeave && { applyLeave }),
        ...(leave && { preferenceLeave: leave }),
        ...(time && { preferenceTime: { id: Number(date.replaceAll('-', '')), ...time } }),
      };
    });
}
