import { customLeftPad } from '@/common/text';

/** The times to choose from; to each hour belongs the list of minutes at the same place. */
export interface SnapTimeRange {
  hours: number[];
  minutes: number[][];
}

export const getFormatTime = (value?: number) => customLeftPad(value, 2);

const HOUR = 60;

/** Reads "07:30" as minutes of the day. */
function readTime(time = '') {
  const [hour = 0, minute = 0] = time.split(':').map(Number);
  return hour * HOUR + minute;
}

/** The steps between the ends of a range such as "07:30,09:00", which are always among the times. */
export function getTimeRange(range?: string, step = 5): SnapTimeRange {
  if (!range) return { hours: [], minutes: [] };
  const [from, to] = range.split(',');
  const start = readTime(from);
  const end = Math.max(start, readTime(to));

  const firstHour = Math.floor(start / HOUR);
  const count = Math.floor(end / HOUR) - firstHour + 1;
  const hours = Array.from({ length: count }, (_, index) => firstHour + index);
  const steps = Array.from({ length: Math.ceil(HOUR / step) }, (_, index) => index * step);
  const minutes = hours.map((hour) => {
    const times = steps.map((minute) => hour * HOUR + minute);
    const between = times.filter((time) => time > start && time < end);
    const ends = [start, end].filter((time) => Math.floor(time / HOUR) === hour);
    return [...new Set([...between, ...ends])].sort((a, b) => a - b).map((time) => time % HOUR);
  });
  return { hours, minutes };
}
