/**
 * What every date argument accepts: an instant, epoch milliseconds (null counts as 0) or an ISO 8601 text,
 * also with "/" and a blank in place of "-" and "T", as screens show it.
 * A day alone is midnight UTC of that day, a day and time without an offset is local time.
 */
export type DateLike = Date | number | string | null;

const ISO_TEXT =
  /^(\d{4})[-/](\d\d)(?:[-/](\d\d))?(?:[T ](\d\d):(\d\d)(?::(\d\d)(?:\.(\d+))?)?(Z|[+-]\d\d(?::?\d\d)?)?)?$/i;

// Read by hand: the engines disagree on every text that is not strictly ISO, and both take 30 February.
function parse(text: string): Date {
  const match = ISO_TEXT.exec(text);
  if (!match) return new Date(NaN);
  const [, year, month, day = '01', hour, minute, second = '00', fraction = '', offset] = match;
  const calendar = [Number(year), Number(month) - 1, Number(day)] as const;
  const clock = [
    Number(hour ?? 0),
    Number(minute ?? 0),
    Number(second),
    Number(fraction.slice(0, 3).padEnd(3, '0')),
  ] as const;

  // The setters, unlike the constructor, do not take the years 0 to 99 for 1900 to 1999.
  const date = new Date(0);
  date.setUTCFullYear(...calendar);
  const dayExists = date.getUTCMonth() === calendar[1] && date.getUTCDate() === calendar[2];
  if (!dayExists || clock[0] > 23 || clock[1] > 59 || clock[2] > 59) return new Date(NaN);

  const isLocal = hour !== undefined && offset === undefined;
  if (isLocal) {
    date.setFullYear(...calendar);
    date.setHours(...clock);
  } else {
    date.setUTCHours(...clock);
    date.setTime(date.getTime() - offsetMinutes(offset) * 60_000);
  }
  return date;
}

function offsetMinutes(offset = 'Z'): number {
  if (offset.toUpperCase() === 'Z') return 0;
  const digits = offset.slice(1).replace(':', '').padEnd(4, '0');
  const minutes = Number(digits.slice(0, 2)) * 60 + Number(digits.slice(2));
  return offset.startsWith('-') ? -minutes : minutes;
}

/** A new instant, invalid when the value denotes none. */
export function toDate(value: DateLike | undefined): Date {
  if (typeof value === 'string') return parse(value);
  return new Date(value === null ? 0 : (value ?? NaN));
}

/** As `toDate`, but a value that denotes no instant is an error. */
export function toValidDate(value: DateLike | undefined): Date {
  const date = toDate(value);
  if (Number.isNaN(date.getTime())) throw new Error('Invalid date');
  return date;
}

export function isInvalidDate(value: DateLike | undefined): boolean {
  return Number.isNaN(toDate(value).getTime());
}
