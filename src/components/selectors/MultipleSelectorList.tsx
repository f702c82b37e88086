import { uniq } from '@/common/collections';
import { componentStyle } from '@/components/tokens';
import {
  CommonSelector,
  getSelectedLeafDataList,
  handleTreeRowPressEvent,
  initTreeSelectedState,
  type CommonSelectorProps,
} from './CommonSelector';
import { type LabelOf, useTreeRows } from './useTreeRows';

type OwnMembers = 'dataList' | 'selectedIdList' | 'onPress' | 'isHeader';

export interface MultipleSelectorListProps<Node> extends Omit<
  CommonSelectorProps<Node>,
  OwnMembers
> {
  /** A list, or the nodes at the top of a tree; a node with `children` is the head of a group. */
  dataList: readonly Node[];
  keyExtractor: (node: Node) => string;
  label: LabelOf<Node>;
  /** The caller's: a tap alone changes nothing in the list. */
  selectedList?: readonly Node[];
  /** Gets everything that is chosen after a tap, without the heads of the groups. */
  onOk?: (chosen: Node[]) => void;
  /** Gets the row that was tapped, and whether it is about to be chosen. */
  onRowPress?: (node: Node, willBeSelected: boolean) => void;
  isDisabled?: (node: Node) => boolean;
}

const none: [] = [];

/** Any number of items are chosen by taps, whole groups by a tap on their head. */
export function MultipleSelectorList<Node extends object>({
  dataList,
  keyExtractor,
  label,
  selectedList = none,
  onOk,
  onRowPress,
  isDisabled,
  theme,
  ...props
}: MultipleSelectorListProps<Node>) {
  const rows = useTreeRows(dataList, keyExtractor, label);
  const marked = rows.map((row) => ({ ...row }));
  initTreeSelectedState(marked, uniq(selectedList.map(keyExtractor)));

  function press(index: number) {
    const row = marked[index];
    if (!row || isDisabled?.(row.data)) return;
    onRowPress?.(row.data, !row.selected);
    if (!onOk) return;
    const next = marked.map((it) => ({ ...it }));
    handleTreeRowPressEvent(next, index);
    onOk(getSelectedLeafDataList(next));
  }
  return (
    <CommonSelector
      dataList={rows}
      onPress={(_, index) => press(index)}
      role="checkbox"
      selectedIdList={marked.filter(({ selected }) => selected).map(({ id }) => id)}
      theme={{ ...componentStyle.multipleClassSelector.default, ...theme }}
      {...props}
    />
  );
}
