import { dateFormat } from '@/common/dates';

type Mode = 'date' | 'time';

/** The text that a browser's date or time input takes for the local day or time. */
export const toInputValue = (date: Date, mode: Mode) =>
  dateFormat(date, mode === 'date' ? 'yyyy-MM-dd' : 'HH:mm');

/** The date with its day or its time replaced by the input's; undefined for an empty input. */
export function fromInputValue(text: string, date: Date, mode: Mode): Date | undefined {
  const [first, second, third] = text.split(/[-:]/).map(Number);
  if (first === undefined || second === undefined) return undefined;
  const next = new Date(date);
  if (mode === 'date') next.setFullYear(first, second - 1, third);
  else next.setHours(first, second, 0, 0);
  return next;
}
