const twoDigits = (value: number) => String(value).padStart(2, '0');

export function dayText(date: Date) {
  return `${date.getFullYear()}-${twoDigits(date.getMonth() + 1)}-${twoDigits(date.getDate())}`;
}

export const timeText = (date: Date) => date.toTimeString().slice(0, 8);

/** The day that lies so many days from the given one, at a time of day. */
export function dayFrom(date: Date, days: number, hours = 0, minutes = 0) {
  return new Date(date.getFullYear(), date.getMonth(), date.getDate() + days, hours, minutes);
}

/** The work year begins on 1 April. */
export const workYearOf = (date: Date) => date.getFullYear() - (date.getMonth() < 3 ? 1 : 0);

export const earlier = (a: Date, b: Date) => (a < b ? a : b);
