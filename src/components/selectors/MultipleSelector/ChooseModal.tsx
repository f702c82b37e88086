import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { RightComponent } from '@/components/ScreenHeader';
import type { ClassSelectorTheme } from '@/components/tokens';
import { useHeld } from '@/core/hooks';
import { ChooseModal as BaseChooseModal } from '../ChooseModal';
import { flattenTreeRowData } from '../CommonSelector';
import { MultipleSelectorList } from '../MultipleSelectorList';
import { ItemCenterInModal, ItemLeftInModal } from './cells';
import type { ItemCellProps, SelectorDataItem, SelectorLeaf, SelectorTreeNode } from './types';

/** Lets the caller refuse a choice: the chooser stays open with the ticks. */
export type ChoiceAnswer = { keepSelectorOpen?: boolean } | void;

export interface ChooseModalProps<Item extends SelectorDataItem> {
  /** A list, or one node with everything below it. */
  dataList: readonly SelectorTreeNode<Item>[];
  selected?: readonly SelectorLeaf<Item>[];
  visible: boolean;
  closeSelector: () => void;
  onOk: (items: Item[]) => ChoiceAnswer;
  title?: string;
  isLoading?: boolean;
  error?: unknown;
  onRefresh?: () => unknown;
  /** Per level of the tree. */
  indentWidth?: number;
  theme?: Partial<ClassSelectorTheme>;
  itemLeftComponent?: ComponentType<ItemCellProps<Item>>;
  itemCenterComponent?: ComponentType<ItemCellProps<Item>>;
  itemRightComponent?: ComponentType<ItemCellProps<Item>>;
}

const none: [] = [];
const Nothing = () => null;

const getKey = ({ item }: SelectorTreeNode) => String(item.id);
const getName = ({ item }: SelectorTreeNode) => item.name;

/** The page with the ticks of several items, and the button that confirms them. */
export function ChooseModal<Item extends SelectorDataItem>({
  dataList,
  selected = none,
  visible,
  closeSelector,
  onOk,
  title,
  isLoading,
  error,
  onRefresh,
  indentWidth = 20,
  theme,
  itemLeftComponent: Left = ItemLeftInModal,
  itemCenterComponent: Center = ItemCenterInModal,
  itemRightComponent: Right = Nothing,
}: ChooseModalProps<Item>) {
  const [ticks, setTicks] = useHeld<readonly SelectorTreeNode<Item>[]>(
    visible,
    selected.map(({ item }) => item.id).join(),
    () => selected,
  );
  const confirm = () => {
    const ids = new Set(ticks.map(getKey));
    // As listed now: a reload may have changed a ticked item, or taken it out.
    const nodes = flattenTreeRowData(dataList, getKey, getName).map(({ data }) => data);
    const answer = onOk(
      nodes.flatMap((node) => (node.children || !ids.has(getKey(node)) ? [] : [node.item])),
    );
    if (!answer?.keepSelectorOpen) closeSelector();
  };
  return (
    <BaseChooseModal
      rightComponent={<RightComponent onPress={confirm} />}
      setVisible={closeSelector}
      title={title}
      visible={visible}
    >
      <MultipleSelectorList
        centerComponent={(row) => <Center item={row} theme={theme} />}
        containerStyle={() => styles.row}
        dataList={dataList}
        error={error}
        isLoading={isLoading}
        keyExtractor={getKey}
        label={getName}
        leftComponent={(row) => (
          <View style={{ paddingLeft: row.depth * indentWidth }}>
            <Left item={row} theme={theme} />
          </View>
        )}
        onOk={setTicks}
        onRefresh={onRefresh}
        rightComponent={(row) => <Right item={row} theme={theme} />}
        selectedList={ticks}
      />
    </BaseChooseModal>
  );
}

const styles = StyleSheet.create({ row: { justifyContent: 'flex-start' } });
