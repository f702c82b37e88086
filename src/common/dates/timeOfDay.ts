import { MAX_HOUR, MAX_MINUTE, MAX_SECOND, TIME } from '../constant/time';
import { toValidDate, type DateLike } from './dateLike';

export interface TimeOfDay {
  hour: number;
  minute: number;
  second: number;
}

function readTime(text: string): TimeOfDay | undefined {
  const parts = text.split(':').map((part) => Number(/^\s*(\d+)/.exec(part)?.[1] ?? NaN));
  const [hour = NaN, minute = NaN, second = 0] = parts;
  const isTime = hour <= MAX_HOUR && minute <= MAX_MINUTE && second <= MAX_SECOND;
  return isTime && parts.length <= 3 ? { hour, minute, second } : undefined;
}

/** Reads "HH:mm" or "HH:mm:ss"; any other text gives midnight, the present time or an error. */
export function parseTimeString(
  text: string | null | undefined,
  options: { defaultValue?: 'zero' | 'now'; throwErrorIfInvalid?: boolean } = {},
): TimeOfDay {
  const time = readTime(text ?? '');
  if (time) return time;
  if (options.throwErrorIfInvalid) throw new Error(`Invalid time string: ${text ?? ''}`);
  const now = new Date();
  return options.defaultValue === 'now'
    ? { hour: now.getHours(), minute: now.getMinutes(), second: now.getSeconds() }
    : { hour: 0, minute: 0, second: 0 };
}

/** "7:5:30" becomes "07:05"; a text of another form becomes empty. */
export function normalizeTimeSpan(text: string | null | undefined): string {
  const [, hours = '', minutes = ''] = /^(\d+):(\d+)(?::\d+)?$/.exec(text ?? '') ?? [];
  return hours && `${hours.padStart(2, '0')}:${minutes.padStart(2, '0')}`;
}

/** Today at the given time, or at midnight when the text is no time. */
export function timeToDate(text: string | null | undefined): Date {
  const { hour, minute, second } = parseTimeString(text);
  const date = new Date();
  date.setHours(hour, minute, second, 0);
  return date;
}

/** The day of one date with the clock of another, down to "h", "m", "s" or (any other precision) all of it. */
export function mergeDateAndTime(date: DateLike, time: DateLike, precision = 'm'): Date {
  const merged = toValidDate(date);
  const clock = toValidDate(time);
  merged.setHours(
    clock.getHours(),
    precision === 'h' ? 0 : clock.getMinutes(),
    precision === 'h' || precision === 'm' ? 0 : clock.getSeconds(),
    ['h', 'm', 's'].includes(precision) ? 0 : clock.getMilliseconds(),
  );
  return merged;
}

function toMs({ hour, minute, second }: TimeOfDay): number {
  return hour * TIME.HOUR_MS + minute * TIME.MINUTE_MS + second * TIME.SECOND_MS;
}

/** How long from one time to another; with `crossDay` an earlier end is one of the next day. */
export function calculateTimeDiff(from: TimeOfDay, to: TimeOfDay, crossDay = false): TimeOfDay {
  const distance = toMs(to) - toMs(from);
  const ms = distance < 0 && crossDay ? distance + TIME.DAY_MS : distance;
  // Adding 0 turns the −0 that cutting a negative part can leave into 0.
  return {
    hour: Math.trunc(ms / TIME.HOUR_MS) + 0,
    minute: Math.trunc((ms % TIME.HOUR_MS) / TIME.MINUTE_MS) + 0,
    second: Math.trunc((ms % TIME.MINUTE_MS) / TIME.SECOND_MS) + 0,
  };
}

/** "08:59" of "08:59:30"; nothing stays as it is. */
export const getDisplayTime = <Time extends string | null | undefined>(time: Time) =>
  (time ? time.slice(0, 5) : time) as Time;
