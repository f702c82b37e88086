import { kidCodeFormatter } from '../text';
import { toDate, type DateLike } from './dateLike';

interface EraEntry {
  name: string;
  abbreviation: string;
  /** The first day of the era; the month counts from 0. */
  year: number;
  month: number;
  day: number;
  /** That day at midnight in Japan. */
  time: number;
}

/** Newest first. */
const ERAS: readonly EraEntry[] = [
  { name: '令和', abbreviation: 'R', year: 2019, month: 4, day: 1, time: 1556636400000 },
  { name: '平成', abbreviation: 'H', year: 1989, month: 0, day: 8, time: 600188400000 },
  { name: '昭和', abbreviation: 'S', year: 1926, month: 11, day: 25, time: -1357635600000 },
  { name: '大正', abbreviation: 'T', year: 1912, month: 6, day: 30, time: -1812186000000 },
];

export interface EraYear {
  year: number;
  abbreviation: string;
  name: string;
  /** The first year of an era is 1. */
  relativeYear: number;
}

export type EraFormatter = (eraYear: EraYear) => string;

const formatEraYear: EraFormatter = ({ year, abbreviation, relativeYear }) =>
  `${year}（${abbreviation}${kidCodeFormatter(relativeYear)}）年度`;

function toEraYear(year: number, { abbreviation, name, year: firstYear }: EraEntry): EraYear {
  return { year, abbreviation, name, relativeYear: year - firstYear + 1 };
}

/** Writes a year by the era that began last in it: all of 2019 is 令和 1. Nothing before 1912. */
export function JapaneseCalendarFormatter(
  year: number,
  formatter: EraFormatter = formatEraYear,
): string | undefined {
  const era = ERAS.find((entry) => entry.year <= year);
  return era && formatter(toEraYear(year, era));
}

/** Writes the year of a date by the era of that day: 30 April 2019 is 平成 31. Empty before 30 July 1912. */
export function warekiFormatter(date: DateLike, formatter: EraFormatter = formatEraYear): string {
  const instant = toDate(date);
  const era = ERAS.find(({ time }) => time <= instant.getTime());
  return era ? formatter(toEraYear(instant.getFullYear(), era)) : '';
}
