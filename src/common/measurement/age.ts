import { calculateAge } from '../dates/ages';
import type { DateLike } from '../dates/dateLike';

export function calculateAgeInMonths(at: { currentDate: DateLike; birthday: DateLike }): number {
  const { age, month } = calculateAge(at.birthday, at.currentDate);
  return age * 12 + month;
}

export function convertMonthsToAgeDecimal(months: number): number {
  return months / 12;
}

/** An age in years as people say it: 2.5 is "2歳6ヶ月". */
export function formatDecimalAge(age: number, yearSuffix = '歳'): string {
  const months = Math.round(age * 12);
  const years = Math.floor(months / 12);
  const yearText = years || !months ? `${years}${yearSuffix}` : '';
  return months % 12 ? `${yearText}${months % 12}ヶ月` : yearText;
}

/** Weight in kg against height in cm; null while either is missing. */
export function kaupIndex(
  weight: number | null | undefined,
  height: number | null | undefined,
): string | null {
  return weight && height ? ((weight / height ** 2) * 10_000).toFixed(2) : null;
}
