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

/** A text that was changed here, over what a colleague has made of it. Where both changed a line, both stand. */
export function mergeTexts(newest: string, before: string, after: string): string {
  const lines = before.split('\n');
  const [first, second] = [newest, after]
    .map((text) => findChange(lines, text.split('\n')))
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

interface Attempt {
  before: string;
  after: string;
  merged: string;
}

export type MergeText = ReturnType<typeof createTextMerger>['merge'];

/**
 * Merges the texts of a form each time it is sent. It remembers what was sent in vain, until the form is
 * saved: that may be stored although no answer came.
 */
export function createTextMerger() {
  const attempts = new Map<string, Attempt>();
  return {
    /** `field` tells the texts apart where `opened` may be loaded anew while somebody writes. */
    merge(newest: string, opened: string, after: string, field = opened): string {
      const last = attempts.get(field);
      const before = last?.merged === newest ? last.after : (last?.before ?? opened);
      const merged = newest === after ? after : mergeTexts(newest, before, after).trim();
      attempts.set(field, { before, after, merged });
      return merged;
    },
    settle: () => attempts.clear(),
  };
}
