import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import {
  componentStyle,
  type ClassSelectorTheme,
  type MultipleSelectorResultTheme,
} from '@/components/tokens';
import type { CocItem } from '@/core/records/classes';
import { i18nKeys } from '@/i18n';
import { ChooseResult } from '../ChooseResult';
import { ChooseRow } from '../ChooseRow';
import {
  useClassList,
  useNewestKids,
  type ClassListSettings,
  type MultipleSelectedCoc,
} from '../ClassSelector';
import { buildMultipleClassSelectorItemList, getCocKey, toSelectedCoc } from './classTree';
import { SelectorList } from './SelectorList';

export interface MultipleClassSelectorProps extends Pick<
  ClassListSettings,
  'dataList' | 'filterDataList' | 'onRefresh'
> {
  selected?: MultipleSelectedCoc;
  /** Called after OK and when a chip is taken out; the caller keeps the selection. */
  onSelectedChange?: (selected: MultipleSelectedCoc) => void;
  /** Shows what is chosen below the row. */
  showResult?: boolean;
  title?: string;
  /** Whether the chooser is open at the start. */
  visible?: boolean;
  disabled?: boolean;
  theme?: Partial<ClassSelectorTheme>;
  resultTheme?: Partial<MultipleSelectorResultTheme>;
  containerStyle?: StyleProp<ViewStyle>;
  chooseRowStyle?: StyleProp<ViewStyle>;
  chooseRowLeftTextStyle?: StyleProp<TextStyle>;
  resultStyle?: StyleProp<ViewStyle>;
}

type Chip = Pick<CocItem, 'id' | 'name' | 'type'>;

const allChip: Chip = { id: 0, name: i18nKeys.QK_SELECT_ALL, type: 'class' };

export function MultipleClassSelector({
  selected,
  onSelectedChange,
  showResult = false,
  title,
  visible = false,
  disabled,
  theme: ownTheme,
  resultTheme,
  containerStyle,
  chooseRowStyle,
  chooseRowLeftTextStyle,
  resultStyle,
  ...listSettings
}: MultipleClassSelectorProps) {
  const [isOpen, setIsOpen] = useState(visible);
  const [hasChosenAll, setHasChosenAll] = useState(false);
  const { list, isKnown, error, isLoading, isFetching, refresh } = useClassList(listSettings);
  useNewestKids(isOpen);
  const theme = { ...componentStyle.commonClassSelector.default, ...ownTheme };
  const chosen: CocItem[] = selected ? [...selected.classes, ...selected.clubs] : [];

  const select = (items: readonly CocItem[]) => toSelectedCoc(items, isKnown ? list : undefined);
  const report = (items: readonly CocItem[]) => {
    const next = select(items);
    setHasChosenAll(next.isAll);
    onSelectedChange?.(next);
  };
  // The caller may have replaced the selection since.
  const isAll = hasChosenAll && select(chosen).isAll;
  const chips: readonly Chip[] = isAll ? [allChip] : chosen;
  return (
    <View style={containerStyle}>
      <ChooseRow
        containerStyle={[styles.row, { borderColor: theme.borderColor }, chooseRowStyle]}
        disabled={disabled}
        iconName="zt-details"
        isLoading={isLoading}
        label={i18nKeys.TITLE_CLASS_SELECTOR}
        leftTextStyle={chooseRowLeftTextStyle}
        onPress={() => setIsOpen((was) => !was)}
        theme={theme}
      />
      <SelectorList
        dataList={buildMultipleClassSelectorItemList({ dataList: list })}
        error={error}
        isLoading={isFetching}
        onOk={report}
        onRefresh={refresh}
        selected={chosen}
        setVisible={setIsOpen}
        theme={theme}
        title={title}
        visible={isOpen}
      />
      {showResult && (
        <ChooseResult
          container={resultStyle}
          items={chips}
          keyExtractor={getCocKey}
          onDelete={(item) =>
            report(isAll ? [] : chosen.filter((it) => getCocKey(it) !== getCocKey(item)))
          }
          theme={resultTheme}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: 16, borderTopWidth: 1, borderBottomWidth: 1 },
});
