function toList<T>(value: readonly T[] | T): readonly T[] {
  const isList = (it: readonly T[] | T): it is readonly T[] => Array.isArray(it);
  return isList(value) ? value : [value];
}

/** Cuts a list into lists of `size` items; the last one holds the rest. */
export function chunk<T>(list: readonly T[], size: number): T[][] {
  return Array.from({ length: Math.ceil(list.length / size) }, (_, index) =>
    list.slice(index * size, (index + 1) * size),
  );
}

/** The distinct items of the first list that occur in none of the others. */
export function difference<T>(list: readonly T[], ...others: readonly (readonly T[])[]): T[] {
  const excluded = new Set(others.flat());
  return uniq(list).filter((item) => !excluded.has(item));
}

/** The distinct items of the first list that occur in every other; a single list stays as it is. */
export function intersection<T>(
  list: readonly T[] | null | undefined,
  ...others: readonly (readonly T[])[]
): T[] {
  if (!list) return [];
  if (others.length === 0) return [...list];
  const sets = others.map((other) => new Set(other));
  return uniq(list).filter((item) => sets.every((set) => set.has(item)));
}

export function groupBy<T>(
  list: readonly T[],
  key: ((item: T) => unknown) | keyof T,
): Record<string, T[]> {
  const groups: Record<string, T[]> = Object.create(null);
  for (const item of list) {
    const name = String(typeof key === 'function' ? key(item) : item[key]);
    (groups[name] ??= []).push(item);
  }
  return groups;
}

export function uniq<T>(list: readonly T[] | T): T[] {
  return [...new Set(toList(list))];
}

/** The first item for each value of a property. */
export function uniqBy<T>(list: readonly T[] | T, property: keyof T): T[] {
  const firsts = new Map<unknown, T>();
  for (const item of toList(list)) {
    if (!firsts.has(item[property])) firsts.set(item[property], item);
  }
  return [...firsts.values()];
}

/**
 * The numbers from start to before end; with one argument from 0 to before that.
 * Without a step the sign of the end gives the direction, and an incomplete last step is left out.
 */
export function range(start: number, end?: number, step?: number): number[] {
  if (end === undefined) return range(0, start, step);
  const stride = step ?? (end < 0 ? -1 : 1);
  const count = Math.floor((end - start) / (stride || 1));
  return Array.from({ length: Math.max(0, count) }, (_, index) => start + index * stride);
}

export function sum(numbers: readonly number[]): number {
  return numbers.reduce((total, number) => total + number, 0);
}

/** Spreads the lists inside a list, one level deep. */
export function flatten<T>(value: readonly (readonly T[] | T)[] | T): T[] {
  return toList(value).flatMap((item) => toList(item));
}

type Nested<T> = T | readonly Nested<T>[];

/** Spreads the lists inside a list, whatever their depth. */
export function flattenDeep<T>(value: Nested<T>): T[] {
  const isList = (it: Nested<T>): it is readonly Nested<T>[] => Array.isArray(it);
  return isList(value) ? value.flatMap((item) => flattenDeep(item)) : [value];
}

export function findLastIndex<T>(
  list: readonly T[],
  test: (item: T, index: number, list: readonly T[]) => unknown,
): number {
  const fromEnd = [...list]
    .reverse()
    .findIndex((item, index) => test(item, list.length - 1 - index, list));
  return fromEnd < 0 ? -1 : list.length - 1 - fromEnd;
}

export interface Range<T> {
  start?: T | null;
  end?: T | null;
}

/** The overlap of ranges whose bounds may be missing (0 and the empty text count so), or null. */
export function intersectRange<T extends number | string | Date>(
  ...ranges: readonly Range<T>[]
): { start?: T; end?: T } | null {
  let start: T | undefined;
  let end: T | undefined;
  for (const range of ranges) {
    if (range.start && (start === undefined || range.start > start)) start = range.start;
    if (range.end && (end === undefined || range.end < end)) end = range.end;
  }
  return start !== undefined && end !== undefined && start > end ? null : { start, end };
}
