/** The place behind an "@" that has just been typed; nothing for any other change of the text. */
export function getTypedAt(before: string, after: string): number | undefined {
  if (after.length !== before.length + 1) return undefined;
  let place = 0;
  while (place < before.length && before[place] === after[place]) place += 1;
  return after[place] === '@' ? place + 1 : undefined;
}
