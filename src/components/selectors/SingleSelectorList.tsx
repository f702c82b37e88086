import { componentStyle } from '@/components/tokens';
import { CommonSelector, type CommonSelectorProps, type RowId } from './CommonSelector';
import { type LabelOf, useTreeRows } from './useTreeRows';

type OwnMembers = 'dataList' | 'selectedIdList' | 'onPress' | 'disabled' | 'isHeader' | 'role';

interface SingleSelectorListProps<Item> extends Omit<CommonSelectorProps<Item>, OwnMembers> {
  /** A list, or the nodes at the top of a tree. */
  dataList: readonly Item[];
  label: LabelOf<Item>;
  keyExtractor: (item: Item) => RowId;
  /** The caller's: a tap alone changes nothing in the list. */
  selected?: Item;
  onOk?: (item: Item) => void;
  disabled?: (item: Item) => boolean;
}

/** One item is chosen by a tap. */
export function SingleSelectorList<Item extends object>({
  dataList,
  label,
  keyExtractor,
  selected,
  onOk,
  disabled,
  theme,
  ...props
}: SingleSelectorListProps<Item>) {
  const rows = useTreeRows(dataList, keyExtractor, label);
  return (
    <CommonSelector
      dataList={rows}
      isHeader={disabled && (({ data }) => disabled(data))}
      onPress={({ data }) => onOk?.(data)}
      role="radio"
      selectedIdList={selected && [keyExtractor(selected)]}
      theme={{ ...componentStyle.singleClassSelector.default, ...theme }}
      {...props}
    />
  );
}
