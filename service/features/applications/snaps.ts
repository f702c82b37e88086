/*
 * Generates the applications for care that parents have made, for whole months and for single
 * days. The daily generator first runs the monthly one, because it leaves out the kids who already
 * come by the month and then adds single-day changes that point back to a monthly application. The
 * ids, kids and periods of monthly applications do not depend on random draws, so monthlySnapId
 * means the same one whenever the generator runs on the same start data. Everything else comes
 * from the shared random source in a fixed order, so adding or moving a draw can change the
 * results after it.
 */
import type { ApplyMonthlySnapDetail } from '@/features/apply/types';
import { dayFrom, earlier } from '../../data/dates.ts';
import type { Kid } from '../../data/kids.ts';
import type { Random } from '../../data/random.ts';
import type { Start } from '../../data/shared.ts';
import { type Choices, pickChoices } from './choices.ts';
import { daycareType, type Item, items, recordStatus, snapStatus } from './items.ts';
import { createApplyRecords, groupIdOf, isWithin, itemOf } from './records.ts';

type Status = (typeof snapStatus)[keyof typeof snapStatus];
interface Application {
  id: number;
  institutionId: number;
  kidId: number;
  status: Status;
  choices: Choices;
  createdAt: string;
  /**
   * Null in a daily application that is undecided, in some decided ones for days to come, and in
   * the changes to a monthly one.
   */
  publicDate: string | null;
}

export interface DaySnap extends Application {
  recordId: number;
  /** What it changes for one day. */
  monthlySnapId: number | null;
}

export interface MonthlySnap extends Application {
  groupId: number;
  /**
   * Its dates are local midnight of the first and the last day of the month, written as ISO
   * strings.
   */
  period: ApplyMonthlySnapDetail['record'];
  rule: ApplyMonthlySnapDetail['ruleDetail'];
  /** "yyyy-MM-dd" */
  cancelledDays: string[];
}

/** The further ahead a day lies, the less has been decided. */
function pickStatus(random: Random, item: Item, daysAhead: number): Status {
  // The order of the checks sets the odds. For a day to come, 10% are cancelled, 0.9 × 0.6 = 54%
  // still applying, about 4% rejected and 32% approved; for a past day about 11% are rejected and
  // 79% approved. With applyMethod 1 nothing is ever applying or rejected.
  if (random.chance(0.1)) return snapStatus.cancelled;
  if (item.applyMethod === 1) return snapStatus.approved;
  if (daysAhead >= 0 && random.chance(0.6)) return snapStatus.applying;
  return random.chance(0.12) ? snapStatus.rejected : snapStatus.approved;
}

/**
 * Keeps the order of the kids, which matters because both generators pick from the result by
 * position.
 */
function kidsFor({ kids, classes, grades }: Start, institutionId: number, item: Item): Kid[] {
  const ageOf = ({ classId }: Kid) => {
    const gradeId = classes.find(({ id }) => id === classId)?.gradeId;
    // A kid without a class or a grade gets -1 and so fails any fromAge of 0 or more.
    return grades.find(({ id }) => id === gradeId)?.age ?? -1;
  };
  return kids.filter(
    (kid) =>
      kid.institutionId === institutionId &&
      kid.withdrawDate === null &&
      ageOf(kid) >= item.fromAge,
  );
}

const DAY = 24 * 60 * 60_000;

/** Kids of every institution who come each morning and evening of a month. */
export function createApplyMonthlySnaps(start: Start): MonthlySnap[] {
  const { random, institutions, today } = start;
  const item = items.find(({ daycareType: type }) => type === daycareType.both);
  if (!item) return [];
  const snaps: MonthlySnap[] = [];
  for (const institution of institutions) {
    const kids = kidsFor(start, institution.id, item);
    // Fixed positions keep the choice the same on every run. An institution with 12 matching kids
    // has only positions 2 and 9 filled; the others are undefined and skipped.
    for (const kid of [kids[2], kids[9], kids[16], kids[23]]) {
      if (!kid) continue;
      for (const offset of [-1, 0, 1]) {
        // Date carries months over the year: offset -1 in January gives December of the year
        // before. Day 0 of the following month, used below, is the last day of this one, whatever
        // its length.
        const first = new Date(today.getFullYear(), today.getMonth() + offset, 1);
        const last = new Date(today.getFullYear(), today.getMonth() + offset + 1, 0);
        // Applications for next month may get a date still to come, so createdAt and publicDate
        // are both held to today at the latest.
        const applied = dayFrom(first, -random.between(8, 15), 20, random.between(0, 59));
        // The hours of a monthly application stand in its rule, which is why both times in its
        // choices are set to null.
        snaps.push({
          id: 90_001 + snaps.length,
          institutionId: institution.id,
          groupId: groupIdOf(institution, item),
          kidId: kid.id,
          status: snapStatus.approved,
          choices: { ...pickChoices(random, item), goSchoolDate: null, leaveSchoolDate: null },
          createdAt: earlier(applied, today).toISOString(),
          publicDate: earlier(dayFrom(first, -5, 10), today).toISOString(),
          period: {
            periodName: `${first.getMonth() + 1}月分`,
            startDate: first.toISOString(),
            endDate: last.toISOString(),
          },
          rule: {
            daycareType: daycareType.both,
            startTime: '07:30:00',
            endTime: '08:30:00',
            startTime2: '14:30:00',
            endTime2: '18:00:00',
          },
          cancelledDays: [],
        });
      }
    }
  }
  return snaps;
}

/** One of the kids who come every day comes at other times on these. */
const CHANGED_WEEKDAYS = [4];

/** What parents have applied for, one day at a time. */
export function createApplySnaps(start: Start): DaySnap[] {
  const { random, today } = start;
  const monthlySnaps = createApplyMonthlySnaps(start);
  const monthlyKids = new Set(monthlySnaps.map(({ kidId }) => kidId));
  const snaps: DaySnap[] = [];
  for (const record of createApplyRecords(start)) {
    // Nobody can have applied yet for a record in this status.
    if (record.status === recordStatus.before) continue;
    const item = itemOf(record.groupId);
    const usedDay = new Date(record.usedDay);
    // Rounded because a clock change makes a day 23 or 25 hours long: 47 hours are 1.96 days and
    // still count as 2. Negative for past days.
    const ahead = Math.round((usedDay.getTime() - dayFrom(today, 0).getTime()) / DAY);
    const kids = kidsFor(start, record.institutionId, item).filter(
      ({ id }) => !monthlyKids.has(id),
    );
    const count = Math.min(random.between(...item.applicants), kids.length);
    // Spreads the applicants evenly without picking a kid twice. With 30 kids and 4 applicants the
    // step is 7 and first lies in 0 to 6, so the last index is at most 6 + 3 × 7 = 27. The lower
    // bound of 1 avoids dividing by zero when nobody applies.
    const step = Math.floor(kids.length / Math.max(count, 1));
    const first = random.between(0, Math.max(step - 1, 0));
    for (let index = 0; index < count; index++) {
      const kid = kids[first + index * step];
      if (!kid) continue;
      const status = pickStatus(random, item, ahead);
      const isDecided = status !== snapStatus.applying;
      const applied = dayFrom(usedDay, -random.between(2, 9), 20, random.between(0, 59));
      const told = earlier(dayFrom(usedDay, -1, 16, 30), today);
      // The minute in the cap on createdAt is the index, so applicants held back to yesterday
      // evening still get different times. Decisions on past days are always public, those on days
      // to come in about 40% of cases.
      snaps.push({
        id: 80_001 + snaps.length,
        institutionId: record.institutionId,
        recordId: record.id,
        kidId: kid.id,
        status,
        choices: pickChoices(random, item),
        createdAt: earlier(applied, dayFrom(today, -1, 21, index)).toISOString(),
        publicDate: isDecided && (ahead < 0 || random.chance(0.4)) ? told.toISOString() : null,
        monthlySnapId: null,
      });
    }
    // At most one kid per record changes its times: the first with a monthly application for the
    // same group and day.
    const changed = monthlySnaps.find(
      (snap) => snap.groupId === record.groupId && isWithin(snap, record.usedDay),
    );
    if (changed && CHANGED_WEEKDAYS.includes(usedDay.getDay())) {
      // Ids run on in the same sequence as the ordinary ones, so they stay unique within the list.
      snaps.push({
        id: 80_001 + snaps.length,
        institutionId: record.institutionId,
        recordId: record.id,
        kidId: changed.kidId,
        status: ahead < 0 ? snapStatus.approved : snapStatus.applying,
        choices: { ...pickChoices(random, item), remark: 'この日だけ時間を変更します。' },
        createdAt: earlier(dayFrom(usedDay, -3, 21), today).toISOString(),
        publicDate: null,
        monthlySnapId: changed.id,
      });
    }
  }
  return snaps;
}
