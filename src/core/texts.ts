import {
  calculateTimeDiff,
  dateFormat,
  type DateLike,
  getHumanReadableTimeFromSeconds,
  getWeek,
  parseTimeString,
} from '@/common/dates';
import { kidCodeFormatter } from '@/common/text';

export function capitalize<Text extends string>(text: Text) {
  return (text.charAt(0).toUpperCase() + text.slice(1)) as Capitalize<Text>;
}

export function replaceLineBreakWithWhiteSpace(text: string | null | undefined): string {
  return (text ?? '').replace(/\r\n|\r|\n/g, ' ');
}

export function padZeroStart(value: number, width = 2): string {
  return String(value).padStart(width, '0');
}

export const formatBracketText = (text?: string | null) => (text ? `（${text}）` : '');

export function formatKidCode(code?: string | number | null, hasBrackets = false) {
  const text = kidCodeFormatter(code, 2);
  return hasBrackets ? formatBracketText(text) : text;
}

/** "HH:mm" */
export function timeFormat(hours: number, minutes: number): string {
  return `${padZeroStart(hours)}:${padZeroStart(minutes)}`;
}

/** "2024/04/01(月)", or with the full name of the weekday. */
export function getDisplayDateWithWeek(date: DateLike, isFullName = false): string {
  const week = getWeek(date);
  return `${dateFormat(date, 'yyyy/MM/dd')}(${isFullName ? week?.name : week?.nameAlias})`;
}

/** The text key of the date's weekday; the empty text for no date or an invalid one. */
export function weekDayText(date: DateLike | null | undefined, isFullName = true): string {
  const week = date ? getWeek(date) : undefined;
  return (isFullName ? week?.nameKey : week?.nameAliasKey) ?? '';
}

/** Keeps every date on one line with its time. */
export const keepTimes = (text: string) => text.replaceAll(/(\d) (?=\d)/g, '$1\u00A0');

function getDuration(start: string, end: string, crossDay: boolean): string {
  const { hour, minute, second } = calculateTimeDiff(
    parseTimeString(start),
    parseTimeString(end),
    crossDay,
  );
  const seconds = (hour * 60 + minute) * 60 + second;
  return seconds > 0 ? getHumanReadableTimeFromSeconds(seconds, 'hour') : '';
}

/** "09:00 ~ 10:30（1時間30分）"; with `crossDay` an earlier end is one of the next day. */
export const formatTimeRange = (
  start: string | null | undefined,
  end: string | null | undefined,
  crossDay: boolean,
): string =>
  `${start || ''} ~ ${end || ''}${formatBracketText(start && end ? getDuration(start, end, crossDay) : '')}`;
