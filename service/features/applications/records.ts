/*
 * Builds the days that can be applied for, and the ids that tie them to items. For every
 * institution `createApplyRecords` walks through the days around `today`, takes the items offered
 * on each, and sets the status by the distance to that day. `itemOf` undoes `groupIdOf` and gets
 * the item back from the number. `isWithin` compares whole days, with both ends of the period
 * included.
 */
import { dayFrom, dayText } from '../../data/dates.ts';
import type { Start } from '../../data/shared.ts';
import { omit } from '../../records.ts';
import { categories, type Item, items, recordStatus } from './items.ts';

export interface DayRecord {
  id: number;
  institutionId: number;
  /** The item with its institution. */
  groupId: number;
  /**
   * A full ISO time, so days are compared through `dayText` and not directly.
   */
  usedDay: string;
  status: (typeof recordStatus)[keyof typeof recordStatus];
  stopped: boolean;
}

/**
 * Institution 301 and code 3 give 30103.
 */
export const groupIdOf = (institution: { id: number }, { code }: Item) =>
  institution.id * 100 + code;

/** The item of a group, which every institution offers under an id of its own. */
export function itemOf(groupId: number) {
  const item = items.find(({ code }) => code === groupId % 100);
  if (!item) throw new Error(`There is no item ${groupId}.`);
  return item;
}

/**
 * Ids are the institution's id times 10 plus the code, so category codes must stay below 10 to
 * keep them unique.
 */
export const createApplyCategories = ({ institutions }: Start) =>
  institutions.flatMap(({ id: institutionId }) =>
    categories.map((category) => ({
      ...omit(category, 'color'),
      id: institutionId * 10 + category.code,
      institutionId,
    })),
  );

const FIRST_DAY = -35;
const LAST_DAY = 60;

/**
 * Weekday and day of the month must both fit. Saturdays from the 15th to the 21st, as item 31
 * wants them, come to exactly one a month.
 */
function isOffered({ weekdays, monthDays = [1, 31] }: Item, date: Date) {
  const [first, last] = monthDays;
  return weekdays.includes(date.getDay()) && date.getDate() >= first && date.getDate() <= last;
}

/**
 * For an item with 21 and 2, a day 22 ahead is `before`, 21 down to 2 are `open`, and 1, 0 or a
 * past day is `over`.
 */
function getStatus({ opensBefore, closesBefore }: Item, daysAhead: number) {
  if (daysAhead > opensBefore) return recordStatus.before;
  return daysAhead < closesBefore ? recordStatus.over : recordStatus.open;
}

/** From last month to the month after next. */
export function createApplyRecords({ institutions, today }: Start): DayRecord[] {
  const records: DayRecord[] = [];
  for (const institution of institutions) {
    // Both ends are included, which makes 96 days for each institution.
    for (let ahead = FIRST_DAY; ahead <= LAST_DAY; ahead++) {
      const date = dayFrom(today, ahead);
      for (const item of items.filter((offered) => isOffered(offered, date))) {
        // The count runs on across institutions, so an id is unique in the whole list, and within
        // an institution later days have higher ids.
        records.push({
          id: 70_001 + records.length,
          institutionId: institution.id,
          groupId: groupIdOf(institution, item),
          usedDay: date.toISOString(),
          status: getStatus(item, ahead),
          // The staff of that evening is at a training.
          stopped: item.code === 2 && ahead === 6,
        });
      }
    }
  }
  return records;
}

/** Whether a monthly application holds on the day. */
export const isWithin = (
  { period }: { period: { startDate: string; endDate: string } },
  usedDay: string,
) =>
  dayText(new Date(usedDay)) >= dayText(new Date(period.startDate)) &&
  dayText(new Date(usedDay)) <= dayText(new Date(period.endDate));
