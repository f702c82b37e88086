/** The name of the member that holds the label, or a function that makes it. */
export type LabelOf<Item> = keyof Item | ((item: Item) => string);
