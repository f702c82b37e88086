/** Joins a row's index and the members that identify its record: "3_12". */
export const keyExtractor = (first: unknown, ...others: unknown[]) =>
  `${String(first)}_${others.map(String).join('_')}`;
