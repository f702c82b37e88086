import {
  calculateTimeDiff,
  getHumanReadableTimeFromSeconds,
  parseTimeString,
} from '@/common/dates';
import { formatBracketText } from '@/core/texts';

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
