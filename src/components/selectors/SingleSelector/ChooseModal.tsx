import type { ComponentType } from 'react';
import type { ClassSelectorTheme } from '@/components/tokens';
import { ChooseModal as BaseChooseModal } from '../ChooseModal';
import type { ItemCellProps, SelectorDataItem, SelectorLeaf } from '../MultipleSelector';
import { SingleSelectorList } from '../SingleSelectorList';

export interface ChooseModalProps<Item extends SelectorDataItem> {
  dataList: readonly SelectorLeaf<Item>[];
  selected?: SelectorLeaf<Item>;
  visible: boolean;
  closeSelector: () => void;
  onOk: (item: Item) => void;
  title?: string;
  theme?: Partial<ClassSelectorTheme>;
  isLoading?: boolean;
  onRefresh?: () => unknown;
  itemCenterComponent?: ComponentType<ItemCellProps<Item>>;
  itemRightComponent?: ComponentType<ItemCellProps<Item>>;
}

export function ChooseModal<Item extends SelectorDataItem>({
  dataList,
  selected,
  visible,
  closeSelector,
  onOk,
  title,
  theme,
  isLoading,
  onRefresh,
  itemCenterComponent: Center,
  itemRightComponent: Right,
}: ChooseModalProps<Item>) {
  return (
    <BaseChooseModal setVisible={closeSelector} title={title} visible={visible}>
      <SingleSelectorList
        centerComponent={Center && ((row) => <Center item={row} theme={theme} />)}
        dataList={dataList}
        iconPosition="rowEnd"
        indentWidth={20}
        isLoading={isLoading}
        keyExtractor={({ item }) => String(item.id)}
        label={({ item }) => item.name}
        onOk={({ item }) => {
          onOk(item);
          closeSelector();
        }}
        onRefresh={onRefresh}
        rightComponent={Right && ((row) => <Right item={row} theme={theme} />)}
        selected={selected}
        theme={theme}
      />
    </BaseChooseModal>
  );
}
