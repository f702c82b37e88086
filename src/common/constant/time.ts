import { enumeration, type EnumValue } from '../enumeration';
import { namespace } from '../namespace';

export interface Weekday {
  name: string;
  nameAlias: string;
  /** As `Date.getDay` counts. */
  id: number;
  nameKey: string;
  nameAliasKey: string;
}

export const WEEKS: readonly Weekday[] = [
  { name: '日曜日', nameAlias: '日', id: 0, nameKey: 'QK_SUNDAY', nameAliasKey: 'QK_SHORT_SUNDAY' },
  { name: '月曜日', nameAlias: '月', id: 1, nameKey: 'QK_MONDAY', nameAliasKey: 'QK_SHORT_MONDAY' },
  {
    name: '火曜日',
    nameAlias: '火',
    id: 2,
    nameKey: 'QK_TUESDAY',
    nameAliasKey: 'QK_SHORT_TUESDAY',
  },
  {
    name: '水曜日',
    nameAlias: '水',
    id: 3,
    nameKey: 'QK_WEDNESDAY',
    nameAliasKey: 'QK_SHORT_WEDNESDAY',
  },
  {
    name: '木曜日',
    nameAlias: '木',
    id: 4,
    nameKey: 'QK_THURSDAY',
    nameAliasKey: 'QK_SHORT_THURSDAY',
  },
  { name: '金曜日', nameAlias: '金', id: 5, nameKey: 'QK_FRIDAY', nameAliasKey: 'QK_SHORT_FRIDAY' },
  {
    name: '土曜日',
    nameAlias: '土',
    id: 6,
    nameKey: 'QK_SATURDAY',
    nameAliasKey: 'QK_SHORT_SATURDAY',
  },
];

/** In the order of the work year. */
export const MONTHS: readonly { name: string; id: number }[] = [
  4, 5, 6, 7, 8, 9, 10, 11, 12, 1, 2, 3,
].map((id) => ({ name: `${id} 月`, id }));

export const TIME = namespace({
  SECOND_MS: 1000,
  MINUTE_MS: 60_000,
  HOUR_MS: 3_600_000,
  DAY_MS: 86_400_000,
  WEEK_DAYS: 7,
  YEAR_MONTHS: 12,
});

export const MIN_DATE = new Date('1970-01-01T00:00:00Z');
export const MAX_DATE = new Date('2079-12-30T00:00:00Z');

export const MAX_HOUR = 23;
export const MAX_MINUTE = 59;
export const MAX_SECOND = 59;

export const DateTimeCompareAccurate = enumeration({
  Year: 0,
  Month: 1,
  Day: 2,
  Hour: 3,
  Minute: 4,
  Second: 5,
  Millisecond: 6,
});
export type DateTimeCompareAccurate = EnumValue<typeof DateTimeCompareAccurate>;
