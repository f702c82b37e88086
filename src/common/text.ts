export function safetyTrim(value: unknown): string {
  return typeof value === 'string' ? value.trim() : '';
}

/** Drops every white space, "+" and "|", so that names can be compared however they were spaced. */
export function trimAllSpace(value: unknown): string {
  return typeof value === 'string' ? value.replace(/[\s+|\u180E]/g, '') : '';
}

export function replaceNewlineChar(value: unknown): string {
  return typeof value === 'string' ? value.replace(/\r\n|\r|\n/g, ' ') : '';
}

/** Pads the text of a value on the left; a missing or empty value stays empty. */
export function customLeftPad(
  value: string | number | null | undefined,
  length: number,
  fill = '0',
): string {
  return String(value ?? '') && String(value).padStart(length, fill);
}

/** A kid or class number with leading zeros ("05"); the empty text for 0 and for what is no such number. */
export function kidCodeFormatter(
  value: string | number | null | undefined,
  minLength = 2,
  maxLength = 4,
): string {
  const text = String(value);
  const number = /^\d+$/.test(text) && text.length <= maxLength ? Number(text) : 0;
  return number && minLength <= maxLength ? String(number).padStart(minLength, '0') : '';
}

/** An English ordinal: "1st", "12th", "23rd". */
export function nth(number: number): string {
  const lastTwo = Math.abs(number) % 100;
  const isTeen = lastTwo >= 11 && lastTwo <= 13;
  return `${number}${(!isTeen && ['th', 'st', 'nd', 'rd'][lastTwo % 10]) || 'th'}`;
}

export function escapeRegExp(text: string): string {
  return text.replace(/[.*+?^${}()|[\]\\]/g, String.raw`\$&`);
}
