/** The same numbers for the same name, so that the nursery is the same at every start. */
export function createRandom(name: string) {
  let state = 0;
  for (const letter of name) state = Math.imul(state, 31) + (letter.codePointAt(0) ?? 0);
  function next() {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  }
  /** A whole number from the first to the last. */
  const between = (first: number, last: number) => first + Math.floor(next() * (last - first + 1));
  function pick<T>(list: readonly T[]): T {
    const item = list[between(0, list.length - 1)];
    if (item === undefined) throw new Error('Nothing to pick from.');
    return item;
  }
  return { between, pick, chance: (share: number) => next() < share };
}

export type Random = ReturnType<typeof createRandom>;
