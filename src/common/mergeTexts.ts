import { isSame } from './isSame';

/** The parts that took the place of others. */
function findChange<Part>(before: readonly Part[], after: readonly Part[]) {
  const shorter = Math.min(before.length, after.length);
  let start = 0;
  while (start < shorter && isSame(before[start], after[start])) start++;
  let same = 0;
  while (same < shorter - start && isSame(before.at(-1 - same), after.at(-1 - same))) same++;
  return {
    start,
    end: before.length - same,
    parts: after.slice(start, after.length - same),
  };
}

/**
 * A list that was changed here, over what a colleague has made of it. `resolve` gets the stretch that both
 * changed, in its three forms; without an answer both changes stand there.
 */
export function mergeParts<Part>(
  newest: readonly Part[],
  before: readonly Part[],
  after: readonly Part[],
  resolve: (theirs: Part[], changed: Part[], own: Part[]) => Part[] | undefined,
): Part[] {
  const changes = [newest, after].map((parts) => findChange(before, parts));
  const [first, second] = changes.toSorted((a, b) => a.start - b.start);
  if (!first || !second) return [...after];
  const { start } = first;
  const end = Math.max(first.end, second.end);
  const [theirs = [], own = []] = changes.map((change) => [
    ...before.slice(start, change.start),
    ...change.parts,
    ...before.slice(change.end, end),
  ]);
  const resolved =
    second.start < first.end ? resolve(theirs, before.slice(start, end), own) : undefined;
  const both = [...first.parts, ...before.slice(first.end, second.start), ...second.parts];
  return [...before.slice(0, start), ...(resolved ?? both), ...before.slice(end)];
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
  const split = (text: string) => text.split(separator);
  const join = (parts: string[]) => parts.join(separator);
  const merged = join(
    mergeParts(split(newest), split(before), split(after), (theirs, changed, own) =>
      separator !== SENTENCE_END && join(changed).includes(SENTENCE_END)
        ? [mergeTexts(join(theirs), join(changed), join(own), SENTENCE_END)]
        : undefined,
    ),
  );
  return separator === SENTENCE_END ? merged : merged.replace(/^\n+|\n+$/g, '');
}

/**
 * Merges what a form holds each time it is sent. It remembers what was sent in vain, until the form is saved:
 * that may be stored although no answer came.
 */
export function createMerger<Value>(
  combine: (newest: Value, before: Value, after: Value) => Value,
) {
  let attempts: { field?: string; typed: Value; merged: Value }[] = [];
  return {
    /** `opened` is what the typing began from; `field` tells apart what one form holds. */
    merge(newest: Value, opened: Value, typed: Value, field?: string): Value {
      const stored = attempts.findLast((it) => it.field === field && isSame(it.merged, newest));
      // One's own goes as it was typed: a paragraph may begin with a wide blank.
      const isOwn = isSame(newest, opened) || isSame(newest, typed);
      const merged = isOwn ? typed : combine(newest, stored?.typed ?? opened, typed);
      attempts.push({ field, typed, merged });
      return merged;
    },
    settle() {
      attempts = [];
    },
  };
}

type Texts<Name extends string> = { readonly [name in Name]?: string | null };

export function createTextMerger() {
  const { merge, settle } = createMerger<string>(mergeTexts);
  return {
    merge,
    settle,
    /** The changes of a record, with what colleagues have added to the texts among them. */
    mergeChanges: <Name extends string, Changes extends Texts<Name>>(
      names: readonly Name[],
      newest: Texts<Name>,
      opened: Texts<Name>,
      changes: Changes,
    ): Changes => ({
      ...changes,
      ...Object.fromEntries(
        names
          .filter((name) => name in changes)
          .map((name) => [
            name,
            merge(newest[name] ?? '', opened[name] ?? '', changes[name] ?? '', name),
          ]),
      ),
    }),
  };
}

export type TextMerger = ReturnType<typeof createTextMerger>;
