import { DaycareStageKey } from '../constant/kidRecords';
import { toDate, toValidDate, type DateLike } from './dateLike';
import { getDateStr } from './format';

/** The work and school year of a date, which begins on 1 April; 0 without a date. */
export function getFiscalYear(date: DateLike | undefined): number {
  if (!date) return 0;
  const day = toValidDate(date);
  return day.getMonth() >= 3 ? day.getFullYear() : day.getFullYear() - 1;
}

export function getFiscalYearDateRange(year: number): { startDate: Date; endDate: Date } {
  return { startDate: toDate(`${year}-04-01`), endDate: toDate(`${year + 1}-03-31`) };
}

/** Completed years, and the months completed since the last birthday. */
export function calculateAge(
  birthday: DateLike,
  at: DateLike = new Date(),
): { age: number; month: number } {
  const [birth, day] = [toDate(birthday), toDate(at)];
  const years = day.getFullYear() - birth.getFullYear();
  const isMonthComplete = day.getDate() >= birth.getDate();
  const months = years * 12 + day.getMonth() - birth.getMonth() - (isMonthComplete ? 0 : 1);
  const age = Math.floor(months / 12);
  return { age, month: months - age * 12 };
}

/** The day before the third birthday; a birthday on 29 February counts as the 28th. */
export function getTheDayBefore3YearOld(birthday: DateLike): string {
  const day = toValidDate(birthday);
  const isLeapDay = day.getMonth() === 1 && day.getDate() === 29;
  day.setFullYear(day.getFullYear() + 3, day.getMonth(), day.getDate() - (isLeapDay ? 2 : 1));
  return getDateStr(day);
}

/** How many work years before a stage's own the children of the stage were born, in the order of matching. */
const BIRTH_YEARS = [
  [DaycareStageKey.LessZero, 0],
  [DaycareStageKey.Zero, 1],
  [DaycareStageKey.One, 2],
  [DaycareStageKey.Two, 3],
  [DaycareStageKey.ArriveThree, 3],
  [DaycareStageKey.Three, 4],
  [DaycareStageKey.Four, 5],
  [DaycareStageKey.Five, 6],
] as const;

export interface StageInfo {
  stage: number;
  /** The first and the last birthday of the stage. */
  startDate: string;
  endDate: string;
}

/**
 * The age stage of a kid in a work year; all days are "yyyy-MM-dd".
 * The kids who turn three in the year are in the stage `ArriveThree` once `today` has reached `arrivalDay`.
 */
export function getStageInfo(
  fiscalYear: number,
  birthday: string,
  arrivalDay: string,
  today: string,
): StageInfo | undefined {
  const hasArrived = arrivalDay <= today;
  for (const [stage, years] of BIRTH_YEARS) {
    const startDate = `${fiscalYear - years}-04-02`;
    const endDate = `${fiscalYear - years + 1}-04-01`;
    const isOther = stage === (hasArrived ? DaycareStageKey.Two : DaycareStageKey.ArriveThree);
    if (!isOther && startDate <= birthday && birthday <= endDate)
      return { stage, startDate, endDate };
  }
  return undefined;
}

/** The work year in which a kid who is at one stage in a given year is at another. */
export function getYearOfStageByBase(baseStage: number, baseYear: number, stage: number): number {
  const birthYears = new Map<number, number>(BIRTH_YEARS);
  const yearsOf = (key: number) => birthYears.get(key) ?? NaN;
  return baseYear - yearsOf(baseStage) + yearsOf(stage);
}
