/** The name of the member that holds the label, or a function that makes it. */
export type LabelOf<Item> = keyof Item | ((item: Item) => string);

export const readLabel = <Item>(item: Item, label: LabelOf<Item>): string =>
  typeof label === 'function' ? label(item) : String(item[label]);
