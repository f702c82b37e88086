import { type DateLike, dateFormat } from '@/common/dates';
import { formatBracketText, weekDayText } from '@/core/texts';
import { useTranslate } from '@/i18n';

interface Options {
  withoutYear?: boolean;
  /** Off, "月" stands for "月曜日". */
  useWeekFullName?: boolean;
}

/** "2024/04/01（月）", and nothing without a date. */
export function useDateWithWeekStr(
  date?: DateLike,
  { withoutYear = false, useWeekFullName = false }: Options = {},
): string {
  const translate = useTranslate();
  if (!date) return '';
  const day = dateFormat(date, withoutYear ? 'MM/dd' : 'yyyy/MM/dd');
  return day + formatBracketText(translate(weekDayText(date, useWeekFullName)));
}
