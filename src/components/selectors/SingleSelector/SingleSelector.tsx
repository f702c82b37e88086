import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { componentStyle, type ClassSelectorTheme } from '@/components/tokens';
import { ChooseRow } from '../ChooseRow';
import type { SelectorDataItem } from '../MultipleSelector';
import { ChooseModal, type ChooseModalProps } from './ChooseModal';

export interface SingleSelectorProps<Item extends SelectorDataItem> {
  dataList?: readonly Item[];
  /** Only the id is read. */
  selected?: Pick<SelectorDataItem, 'id'>;
  onSelectedChange: (item: Item) => void;
  chooseRowLabel?: string;
  /** Without it, the label of the row. */
  modalTitle?: string;
  onRefreshInModal?: () => unknown;
  itemCenterInModalComponent?: ChooseModalProps<Item>['itemCenterComponent'];
  itemRightInModalComponent?: ChooseModalProps<Item>['itemRightComponent'];
  isLoading?: boolean;
  style?: StyleProp<ViewStyle>;
  chooseRowStyle?: StyleProp<ViewStyle>;
  theme?: Partial<ClassSelectorTheme>;
}

const none: [] = [];

/** A row with the chosen item, and the list from which a tap chooses another. */
export function SingleSelector<Item extends SelectorDataItem>({
  dataList = none,
  selected,
  onSelectedChange,
  chooseRowLabel = '',
  modalTitle = chooseRowLabel,
  onRefreshInModal,
  itemCenterInModalComponent,
  itemRightInModalComponent,
  isLoading = false,
  style,
  chooseRowStyle,
  theme: ownTheme,
}: SingleSelectorProps<Item>) {
  const [isOpen, setIsOpen] = useState(false);
  const theme = { ...componentStyle.commonClassSelector.default, ...ownTheme };
  const nodes = dataList.map((item) => ({ item }));
  const chosen = nodes.find(({ item }) => item.id === selected?.id);
  return (
    <View style={style}>
      <ChooseRow
        containerStyle={[styles.row, { borderColor: theme.borderColor }, chooseRowStyle]}
        isLoading={isLoading}
        label={chooseRowLabel}
        name={chosen?.item.name}
        onPress={() => setIsOpen(true)}
        theme={theme}
      />
      <ChooseModal
        closeSelector={() => setIsOpen(false)}
        dataList={nodes}
        isLoading={isLoading}
        itemCenterComponent={itemCenterInModalComponent}
        itemRightComponent={itemRightInModalComponent}
        onOk={onSelectedChange}
        onRefresh={onRefreshInModal}
        selected={chosen}
        theme={theme}
        title={modalTitle}
        visible={isOpen}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderTopWidth: 1,
    borderBottomWidth: 1,
  },
});
