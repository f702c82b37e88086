/** The place behind an "@" that has just been typed; nothing for any other change of the text. */
export function getTypedAt(before: string, after: string): number | undefined {
  let place = 0;
  while (place < before.length && before[place] === after[place]) place += 1;
  if (after[place] !== '@') return undefined;
  const changed = before.slice(place);
  const rest = after.slice(place + 1);
  // An "@" that was there already has only lost what stood before it.
  const isTyped = changed.endsWith(rest) && !changed.endsWith(`@${rest}`);
  return isTyped ? place + 1 : undefined;
}
