import { chunk } from './collections';

type MaybeNumber = number | null | undefined;

export function addNullAsZero(a: MaybeNumber, b: MaybeNumber): number {
  return (a ?? 0) + (b ?? 0);
}

/** The sum, or null when neither side has a number. */
export function addAllNullIsNull(a: MaybeNumber, b: MaybeNumber): number | null {
  return (a ?? b ?? null) === null ? null : addNullAsZero(a, b);
}

const MAX_ARGUMENTS = 255;

/** A spreadsheet formula; one SUM takes no more than 255 arguments, so there are two levels of them. */
export function getSumFormula(items: readonly (string | number)[]): string {
  const sums = chunk(items, MAX_ARGUMENTS).map((part) => `SUM(${part.join(',')})`);
  return `SUM(${sums.join(',')})`;
}

/** The nearest number within the bounds. */
export const clamp = (value: number, min: number, max: number) =>
  Math.max(min, Math.min(value, max));

/** The id of a record that comes from outside the app, as a number or its text; nothing for anything else. */
export const readId = (value: unknown): number | undefined =>
  /^[1-9]\d{0,14}$/.test(String(value)) ? Number(value) : undefined;
