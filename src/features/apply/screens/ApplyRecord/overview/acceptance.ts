import { ApplyDateType } from '@/common/constant';
import { dateFormat } from '@/common/dates';
import type { useTranslate } from '@/i18n';
import { ApplyDateTypeMapper } from '../../../statuses';

interface Acceptance {
  type: ApplyDateType;
  /** Of a fixed date. */
  date?: string | null;
  /** A time of day, "09:00:00", on a day that is counted from the day of use. */
  time?: string | null;
  days?: number | null;
}

/** When an item opens or closes: "前日 17:00", "3日前 09:00", "2024/03/25 10:00". */
export function getAcceptanceText(
  { type, date, time, days }: Acceptance,
  translate: ReturnType<typeof useTranslate>,
) {
  if (type === ApplyDateType.SpecifyDate && date) return dateFormat(date, 'yyyy/MM/dd HH:mm');
  const isRelative = type !== ApplyDateType.SpecifyDate && type !== ApplyDateType.None;
  const timeOfDay = isRelative && time ? time.slice(0, 5) : '';
  return `${translate(ApplyDateTypeMapper[type], { days })} ${timeOfDay}`;
}
