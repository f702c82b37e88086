/** Whether both lists hold the same elements in the same order. */
export function arraysEqual<Item>(
  one: readonly Item[] | undefined,
  other: readonly Item[] | undefined,
): boolean {
  if (one === other) return true;
  if (!one || !other || one.length !== other.length) return false;
  return one.every((item, index) => item === other[index]);
}
