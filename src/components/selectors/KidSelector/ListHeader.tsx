import { StyleSheet } from 'react-native';
import { SearchBar } from '@/components/SearchBar';
import { colors } from '@/components/tokens';
import {
  SingleClassSelector,
  type SelectedCoc,
  type SingleClassSelectorProps,
} from '../ClassSelector';
import { SelectAll } from './SelectAll';
import { SelectedKids } from './SelectedKids';
import { TransferOutSwitch } from './TransferOutSwitch';
import type { ChosenKid, KidTheme } from './types';

export interface ListHeaderProps {
  showResult: boolean;
  hasSelectAll: boolean;
  disabled?: boolean;
  isAllSelected: boolean;
  /** How many kids show. */
  dataSourceLength: number;
  selectedKids: readonly ChosenKid[];
  selectedClass?: SelectedCoc;
  transferOut: boolean;
  searchText: string;
  placeholder?: string;
  theme: KidTheme;
  onDelete: (kidId: number) => void;
  onSelectedClass: (selected: SelectedCoc) => void;
  onTransferOutChange: (transferOut: boolean) => void;
  onSearchTextChange: (text: string) => void;
  onSelectAll: () => void;
  onUnSelectAll: () => void;
  filterCocFunc?: SingleClassSelectorProps['filterDataList'];
}

/** Above the kids: the ticked ones, and everything that narrows the list. */
export const ListHeader = ({
  showResult,
  hasSelectAll,
  disabled,
  isAllSelected,
  dataSourceLength,
  selectedKids,
  selectedClass,
  transferOut,
  searchText,
  placeholder,
  theme,
  onDelete,
  onSelectedClass,
  onTransferOutChange,
  onSearchTextChange,
  onSelectAll,
  onUnSelectAll,
  filterCocFunc,
}: ListHeaderProps) => (
  <>
    {showResult && <SelectedKids kids={selectedKids} onDelete={onDelete} theme={theme} />}
    <SingleClassSelector
      containerStyle={[styles.classRow, { borderColor: theme.borderColor }]}
      filterDataList={filterCocFunc}
      initCoc={selectedClass}
      mode="cocWithoutRoot"
      onOk={onSelectedClass}
      persistence={false}
      theme={theme}
    />
    <TransferOutSwitch onValueChange={onTransferOutChange} theme={theme} value={transferOut} />
    <SearchBar
      containerStyle={styles.search}
      iconStyle={styles.searchGlyph}
      inputContainerStyle={styles.searchFrame}
      onValueChange={onSearchTextChange}
      placeholder={placeholder}
      value={searchText}
    />
    {hasSelectAll && dataSourceLength > 0 && (
      <SelectAll
        disabled={disabled}
        onPress={isAllSelected ? onUnSelectAll : onSelectAll}
        selected={isAllSelected}
      />
    )}
  </>
);

const styles = StyleSheet.create({
  classRow: { borderWidth: 1 },
  search: { marginTop: 10 },
  searchFrame: {
    height: 50,
    paddingHorizontal: 16,
    borderRadius: 0,
    borderColor: colors.line.secondary,
  },
  searchGlyph: { marginRight: 5 },
});
