import { isSame } from './isSame';

/** The members that differ from before. */
export function getChanges<Value extends object>(before: Value, after: Value): Partial<Value> {
  const changes: Partial<Value> = {};
  for (const name of Object.keys({ ...before, ...after }) as (keyof Value)[]) {
    if (!isSame(before[name], after[name])) changes[name] = after[name];
  }
  return changes;
}

/**
 * What to send when others work on the same record: its newest state, and over it only what was changed
 * here. Where both changed a member, the later change holds.
 */
export const layChanges = <Value extends object>(
  newest: Value,
  before: Value,
  after: Value,
): Value => ({ ...newest, ...getChanges(before, after) });

/** A list that was changed here, without the entries that others have taken out meanwhile. Each has a key. */
export function dropRemoved<Entry>(
  newest: readonly Entry[],
  before: readonly Entry[],
  after: readonly Entry[],
  getKey: (entry: Entry) => unknown,
): Entry[] {
  const [stored, opened] = [newest, before].map((list) => new Set(list.map(getKey)));
  return after.filter((entry) => stored?.has(getKey(entry)) || !opened?.has(getKey(entry)));
}

/** A list that was changed here, without what others have taken out of it, and with what they have added. */
export function layEntries<Entry>(
  newest: readonly Entry[],
  before: readonly Entry[],
  after: readonly Entry[],
  getKey: (entry: Entry) => unknown,
): Entry[] {
  const known = new Set([...before, ...after].map(getKey));
  return [
    ...dropRemoved(newest, before, after, getKey),
    ...newest.filter((entry) => !known.has(getKey(entry))),
  ];
}
