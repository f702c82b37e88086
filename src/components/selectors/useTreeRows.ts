import { useMemo } from 'react';
import { flattenTreeRowData, type RowId } from './CommonSelector';
import type { LabelOf } from './labelOf';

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
