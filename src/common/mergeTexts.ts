/** The parts that took the place of others. */
function findChange(before: readonly string[], after: readonly string[]) {
  const shorter = Math.min(before.length, after.length);
  let start = 0;
  while (start < shorter && before[start] === after[start]) start++;
  let same = 0;
  while (same < shorter - start && before.at(-1 - same) === after.at(-1 - same)) same++;
  return {
    start,
    end: before.length - same,
    parts: after.slice(start, after.length - same),
  };
}

const SENTENCE_END = '。';

/**
 * A text that was changed here, over what a colleague has made of it: line by line, and sentence by sentence
 * where both changed the same lines. Of one sentence both forms stand.
 */
export function mergeTexts(
  newest: string,
  before: string,
  after: string,
  separator = '\n',
): string {
  const parts = before.split(separator);
  const changes = [newest, after].map((text) => findChange(parts, text.split(separator)));
  const [first, second] = changes.toSorted((a, b) => a.start - b.start);
  if (!first || !second) return after;
  const { start } = first;
  const end = Math.max(first.end, second.end);
  const changed = parts.slice(start, end).join(separator);
  let merged = [...first.parts, ...parts.slice(first.end, second.start), ...second.parts];
  if (separator !== SENTENCE_END && second.start < first.end && changed.includes(SENTENCE_END)) {
    const [theirs = '', own = ''] = changes.map((change) =>
      [...parts.slice(start, change.start), ...change.parts, ...parts.slice(change.end, end)].join(
        separator,
      ),
    );
    merged = [mergeTexts(theirs, changed, own, SENTENCE_END)];
  }
  return [...parts.slice(0, start), ...merged, ...parts.slice(end)].join(separator);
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
      // One's own text goes as it was typed: a paragraph may begin with a wide blank.
      const isOwn = newest === before || newest === after;
      const merged = isOwn ? after : mergeTexts(newest, before, after).replace(/^\n+|\n+$/g, '');
      attempts.set(field, { before, after, merged });
      return merged;
    },
    settle: () => attempts.clear(),
  };
}
