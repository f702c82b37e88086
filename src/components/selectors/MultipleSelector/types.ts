import type { ClassSelectorTheme } from '@/components/tokens';
import type { TreeRowData } from '../CommonSelector';

/** Anything with a name; the other members come back untouched. */
export interface SelectorDataItem {
  id: number | string;
  /** A text key or text. */
  name: string;
}

export interface SelectorLeaf<Item extends SelectorDataItem> {
  item: Item;
  children?: undefined;
}

/** The head of a group is no item of the caller, and never chosen by itself. */
export type SelectorTreeNode<Item extends SelectorDataItem = SelectorDataItem> =
  | SelectorLeaf<Item>
  | { item: SelectorDataItem; children: SelectorTreeNode<Item>[] };

/** What a cell of the chooser's rows gets. */
export interface ItemCellProps<Item extends SelectorDataItem = SelectorDataItem> {
  item: TreeRowData<SelectorTreeNode<Item>>;
  theme?: Partial<ClassSelectorTheme>;
}

/** The id of the row "all". */
export const ROOT_ID = -1;
