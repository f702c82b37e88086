import { dayText } from '../../data/dates.ts';
import type { Start } from '../../data/shared.ts';

/** Day of the month of the nth Monday. */
function nthMonday(year: number, month: number, nth: number) {
  const first = new Date(year, month - 1, 1).getDay();
  return 1 + ((8 - first) % 7) + (nth - 1) * 7;
}

/** The equinoxes move a little; the formula holds from 1980 to 2099. */
const equinox = (year: number, base: number) =>
  Math.floor(base + 0.242194 * (year - 1980)) - Math.floor((year - 1980) / 4);

const named = (year: number): [number, number, string][] => [
  [1, 1, '元日'],
  [1, nthMonday(year, 1, 2), '成人の日'],
  [2, 11, '建国記念の日'],
  [2, 23, '天皇誕生日'],
  [3, equinox(year, 20.8431), '春分の日'],
  [4, 29, '昭和の日'],
  [5, 3, '憲法記念日'],
  [5, 4, 'みどりの日'],
  [5, 5, 'こどもの日'],
  [7, nthMonday(year, 7, 3), '海の日'],
  [8, 11, '山の日'],
  [9, nthMonday(year, 9, 3), '敬老の日'],
  [9, equinox(year, 23.2488), '秋分の日'],
  [10, nthMonday(year, 10, 2), 'スポーツの日'],
  [11, 3, '文化の日'],
  [11, 23, '勤労感謝の日'],
];

function holidaysOfYear(year: number) {
  const names = new Map(
    named(year).map(([month, date, name]) => {
      return [dayText(new Date(year, month - 1, date)), name] as const;
    }),
  );
  const all = new Map(names);
  for (const day of names.keys()) {
    const date = new Date(`${day}T00:00:00`);
    if (date.getDay() === 0) {
      do date.setDate(date.getDate() + 1);
      while (names.has(dayText(date)));
      all.set(dayText(date), '振替休日');
      continue;
    }
    // A day between two holidays is one too.
    date.setDate(date.getDate() + 2);
    const next = dayText(date);
    date.setDate(date.getDate() - 1);
    const between = dayText(date);
    if (names.has(next) && !all.has(between)) all.set(between, '国民の休日');
  }
  return [...all].sort(([a], [b]) => (a < b ? -1 : 1));
}

/** Japan's public holidays from the year before to the year after next. */
export function createHolidays({ today }: Start) {
  const year = today.getFullYear();
  return [year - 1, year, year + 1, year + 2]
    .flatMap(holidaysOfYear)
    .map(([day, name]) => ({ _id: `holiday-${day}`, day, name }));
}
