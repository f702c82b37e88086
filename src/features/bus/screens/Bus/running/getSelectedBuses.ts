/** What belongs to the ticked buses; without a tick, to all. */
export function getSelectedBuses<Item>(
  selected: readonly { id: number }[],
  list: readonly Item[],
  idOf: (item: Item) => number,
): readonly Item[] {
  if (selected.length === 0) return list;
  return list.filter((item) => selected.some(({ id }) => id === idOf(item)));
}
