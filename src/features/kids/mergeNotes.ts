/** The lines that took the place of others. */
function findChange(before: readonly string[], after: readonly string[]) {
  const shorter = Math.min(before.length, after.length);
  let start = 0;
  while (start < shorter && before[start] === after[start]) start++;
  let same = 0;
  while (same < shorter - start && before.at(-1 - same) === after.at(-1 - same)) same++;
  return {
    start,
    end: before.length - same,
    lines: after.slice(start, after.length - same),
  };
}

/**
 * A note that was changed here, over what a colleague has made of it meanwhile: an allergy must not get
 * lost. Where both changed the same line, both stand.
 */
export function mergeNotes(newest: string, before: string, after: string): string {
  const lines = before.split('\n');
  const [first, second] = [newest, after]
    .map((note) => findChange(lines, note.split('\n')))
    .toSorted((a, b) => a.start - b.start);
  if (!first || !second) return after;
  return [
    ...lines.slice(0, first.start),
    ...first.lines,
    ...lines.slice(first.end, second.start),
    ...second.lines,
    ...lines.slice(Math.max(first.end, second.end)),
  ].join('\n');
}
