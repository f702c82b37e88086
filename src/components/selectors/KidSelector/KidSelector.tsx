import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { flatten } from '@/common/collections';
import { KidAvatar } from '@/components/KidAvatar';
import { Text } from '@/components/Text';
import {
  componentStyle,
  font,
  type KidSelectorTheme,
  type MultipleSelectorResultTheme,
} from '@/components/tokens';
import type { CocKid } from '@/core/records/classes';
import { i18nKeys } from '@/i18n';
import { ChooseResult } from '../ChooseResult';
import { ChooseRow } from '../ChooseRow';
import type { ListHeaderProps } from './ListHeader';
import { SelectorList } from './SelectorList';
import type { ChosenKid } from './types';

interface CommonProps {
  label?: string;
  /** Of the search field. */
  placeholder?: string;
  /** Shows on the row; the caller makes it of the chosen kid. */
  singleSelectDisplayName?: string;
  disabled?: boolean;
  /** Offers to tick all kids that show. */
  hasSelectAll?: boolean;
  /** Keeps OK back while no kid is ticked. */
  required?: boolean;
  /** The red star; it follows `required`. */
  showRequired?: boolean;
  /** Shows the chosen kids below the row. */
  showResult?: boolean;
  showResultInModal?: boolean;
  /** Narrows the classes and clubs of the chooser. */
  filterCocFunc?: ListHeaderProps['filterCocFunc'];
  chooseRowRightComponent?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  chooseRowStyle?: StyleProp<ViewStyle>;
  chooseRowLeftTextStyle?: StyleProp<TextStyle>;
  resultStyle?: StyleProp<ViewStyle>;
  resultTheme?: Partial<MultipleSelectorResultTheme>;
  theme?: Partial<KidSelectorTheme>;
}

interface MultipleProps<Kid> {
  singleSelect?: false;
  selected?: readonly Kid[];
  /** Called with the whole new selection after OK, and when a chip is taken out. */
  onSelectedChange: (kids: (Kid | CocKid)[]) => void;
}

interface SingleProps<Kid> {
  singleSelect: true;
  selected?: Kid | readonly Kid[];
  /** Called without a kid when the chip is taken out. */
  onSelectedChange: (kid?: Kid | CocKid) => void;
}

export type KidSelectorProps<Kid extends ChosenKid = CocKid> = CommonProps &
  (MultipleProps<Kid> | SingleProps<Kid>);

/** The row of a form that chooses one kid or several. */
export function KidSelector<Kid extends ChosenKid = CocKid>(props: KidSelectorProps<Kid>) {
  const {
    label = i18nKeys.TITLE_KID_SELECTOR,
    placeholder = i18nKeys.PLACEHOLDER_SELECT_KID_QUERY,
    singleSelect = false,
    singleSelectDisplayName = '',
    disabled = false,
    hasSelectAll = false,
    required = false,
    showRequired = required,
    showResult = false,
    showResultInModal = !singleSelect,
    filterCocFunc,
    selected,
    chooseRowRightComponent,
  } = props;
  const [isOpen, setIsOpen] = useState(false);
  const theme = { ...componentStyle.kidSelector.default, ...props.theme };
  const kids = selected ? flatten<Kid>([selected]) : [];

  const report = (chosen: readonly (Kid | CocKid)[]) => {
    if (props.singleSelect) props.onSelectedChange(chosen[0]);
    else props.onSelectedChange([...chosen]);
  };
  return (
    <View style={props.containerStyle}>
      <ChooseRow
        containerStyle={[styles.row, { borderColor: theme.borderColor }, props.chooseRowStyle]}
        disabled={disabled}
        label={label}
        leftTextStyle={props.chooseRowLeftTextStyle}
        onPress={() => setIsOpen(true)}
        rightComponent={
          chooseRowRightComponent ?? (
            <>
              {showRequired && <Text style={styles.star}>*</Text>}
              {!!singleSelectDisplayName && (
                <Text numberOfLines={1} style={[styles.name, { color: theme.color }]}>
                  {singleSelectDisplayName}
                </Text>
              )}
              <KidAvatar size={30} />
            </>
          )
        }
        theme={props.theme}
      />
      <SelectorList
        filterCocFunc={filterCocFunc}
        hasSelectAll={hasSelectAll}
        initKids={kids}
        onOk={report}
        placeholder={placeholder}
        required={required}
        setVisible={setIsOpen}
        showResult={showResultInModal}
        singleSelect={singleSelect}
        theme={theme}
        visible={isOpen}
      />
      {showResult && (
        <ChooseResult
          container={props.resultStyle}
          items={kids}
          onDelete={({ id }) => report(singleSelect ? [] : kids.filter((kid) => kid.id !== id))}
          theme={props.resultTheme}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: 16, borderTopWidth: 1, borderBottomWidth: 1 },
  star: { marginRight: 10, color: 'red', fontSize: font.size.xxl },
  name: { flexShrink: 1, marginRight: 20 },
});
