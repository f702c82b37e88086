/** Members given with a value replace the stored ones; false and 0 are values. */
export type Given<State> = { [Member in keyof State]?: State[Member] | null };

export function mergeGiven<State extends object>(state: State, given: Given<State>): State {
  const members = Object.entries(given).filter(
    ([, value]) => value !== null && value !== undefined,
  );
  return { ...state, ...Object.fromEntries(members) };
}
