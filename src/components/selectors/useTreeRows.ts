import { useMemo } from 'react';
import { flattenTreeRowData, type RowId } from './CommonSelector';

/** The name of the member that holds the label, or a function that makes it. */
export type LabelOf<Item> = keyof Item | ((item: Item) => string);

/** By hand, because the list compares the rows: with the same ones a tap leaves all others alone. */
export const useTreeRows = <Node extends object>(
  dataList: readonly Node[],
  keyExtractor: (node: Node) => RowId,
  label: LabelOf<Node>,
) =>
  useMemo(
    () =>
      flattenTreeRowData(dataList, keyExtractor, (node) =>
        typeof label === 'function' ? label(node) : String(node[label]),
      ),
    [dataList, keyExtractor, label],
  );
