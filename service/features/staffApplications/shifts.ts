/*
 * Provides the shift patterns of each nursery, the planned and worked shifts of its staff around
 * today, and the remarks of a day. createStaffShifts walks day by day through the teachers: a
 * punch decides the shift where there is one, and a weekly rotation does elsewhere. Shifts point
 * to patterns through patternId, which both builders use, so the ids agree without a lookup.
 */
import type { TeacherShift, TeacherShiftPattern } from '@/features/teacherAttendance/types';
import { dayFrom, dayText } from '../../data/dates.ts';
import { createRandom } from '../../data/random.ts';
import type { Start } from '../../data/shared.ts';
import { createStaffPunches } from '../staffPunches/records.ts';

interface StaffShiftPattern extends TeacherShiftPattern {
  /** Nobody is planned with it any more. */
  isStopped: boolean;
}

/**
 * Sorted by start, which the search for the shift after a punch relies on. The last one is the
 * stopped pattern: usual leaves it out, so no shift is given it.
 */
const patterns = [
  { name: '早番', displayShortName: '早', start: '07:00', end: '16:00', rest: '11:00', color: 6 },
  { name: '日勤A', displayShortName: '日A', start: '08:00', end: '17:00', rest: '12:00', color: 5 },
  { name: '日勤B', displayShortName: '日B', start: '08:30', end: '17:30', rest: '12:30', color: 7 },
  { name: '遅番', displayShortName: '遅', start: '09:30', end: '18:30', rest: '13:30', color: 3 },
  { name: '延長番', displayShortName: '延', start: '11:00', end: '20:00', rest: '15:00', color: 2 },
];
const usual = patterns.slice(0, -1);

/**
 * Nursery 3 has 31 to 35. Ids stay apart as long as a nursery has at most ten patterns.
 */
const patternId = (institutionId: number, at: number) => institutionId * 10 + at + 1;
/**
 * "12:30" becomes "13:30". The hour is not padded, so this suits rests that start from 09 to 22.
 */
const hourAfter = (time: string) => `${Number(time.slice(0, 2)) + 1}${time.slice(2)}`;

export const createStaffShiftPatterns = ({ institutions }: Start): StaffShiftPattern[] =>
  institutions.flatMap(({ id: institutionId }) =>
    patterns.map(({ name, displayShortName, start, end, rest, color }, at) => ({
      id: patternId(institutionId, at),
      institutionId,
      name,
      shortName: displayShortName,
      displayShortName,
      code: at + 1,
      colorType: color,
      startTime: `${start}:00`,
      endTime: `${end}:00`,
      restStartTime: `${rest}:00`,
      restEndTime: `${hourAfter(rest)}:00`,
      isStopped: at >= usual.length,
    })),
  );

interface StaffShift extends TeacherShift {
  institutionId: number;
  teacherId: number;
}

const custom = {
  isCustom: true,
  customStartTime: '08:00:00',
  customEndTime: '15:00:00',
  customRestStartTime: '',
  customRestEndTime: '',
};

const PAST = 69;
const AHEAD = 62;
const SATURDAY = 6;
/** Of the month: some have hours of their own then. */
const PARTY_DAY = 15;

/** Who has worked did so in a shift: the one that began a few minutes after the punch. */
export function createStaffShifts(start: Start): StaffShift[] {
  const { teachers, today } = start;
  const punches = createStaffPunches({ ...start, random: createRandom('staffPunches') });
  const punchOf = new Map(punches.map((punch) => [`${punch.teacherId} ${punch.date}`, punch]));
  const shifts: StaffShift[] = [];
  for (let ahead = -PAST; ahead <= AHEAD; ahead++) {
    const date = dayFrom(today, ahead);
    const day = dayText(date);
    const weekday = date.getDay();
    // Day 0 of the epoch was a Thursday, so adding 4 moves the step to between Saturday and Sunday
    // in UTC: day 2 gives week 0, day 3 gives week 1.
    const week = Math.floor((date.getTime() / 86_400_000 + 4) / 7);
    for (const [index, { id: teacherId, institutionId, isWithdraw }] of teachers.entries()) {
      const punchedAt = punchOf.get(`${teacherId} ${day}`)?.punchStart;
      // Sundays are free, and a coming Saturday falls to each teacher once in five weeks. Past
      // Saturdays have a shift only for those who punched.
      const isPlanned = weekday === SATURDAY ? ahead > 0 && (week + index) % 5 === 0 : weekday > 0;
      if (isWithdraw || !(punchedAt || isPlanned)) continue;
      // Compared as text: a punch at 07:55:00 finds the shift of 08:00. After 09:30 nothing is
      // found, and the rotation below decides.
      const begun = punchedAt ? usual.findIndex(({ start: time }) => time > punchedAt) : -1;
      // Each week moves a teacher on by one: index 2 in week 5 gets 7 % 4 = 3, the week after 0.
      const at = begun < 0 ? (week + index) % usual.length : begun;
      const isParty = !punchedAt && date.getDate() === PARTY_DAY && index % 3 === 1;
      const times = isParty ? custom : { isCustom: false, patternId: patternId(institutionId, at) };
      shifts.push({
        shiftId: shifts.length + 1,
        institutionId,
        teacherId,
        date: day,
        ...times,
      });
    }
  }
  return shifts;
}

/** What the schedule of the staff notes on some days of every month. */
const remarks: Record<number, string | undefined> = {
  7: '身体測定',
  14: 'お誕生会 10:00〜',
  19: '避難訓練 9:00〜（全員参加）',
  21: '職員会議 17:00〜',
};

/**
 * "2026-06-07" gives 7 and its remark; days without one give undefined.
 */
export const remarkOf = (day: string) => remarks[Number(day.slice(-2))];
