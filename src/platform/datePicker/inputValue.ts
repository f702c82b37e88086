type Mode = 'date' | 'time';

const pad = (value: number, length = 2) => String(value).padStart(length, '0');

/** The text that a browser's date or time input takes for the local day or time. */
export function toInputValue(date: Date, mode: Mode): string {
  return mode === 'date'
    ? `${pad(date.getFullYear(), 4)}-${pad(date.getMonth() + 1)}-${pad(date.getDate())}`
    : `${pad(date.getHours())}:${pad(date.getMinutes())}`;
}

/** The date with its day or its time replaced by the input's; undefined for an empty input. */
export function fromInputValue(text: string, date: Date, mode: Mode): Date | undefined {
  const [first, second, third] = text.split(/[-:]/).map(Number);
  if (first === undefined || second === undefined) return undefined;
  const next = new Date(date);
  if (mode === 'date') next.setFullYear(first, second - 1, third);
  else next.setHours(first, second, 0, 0);
  return next;
}
