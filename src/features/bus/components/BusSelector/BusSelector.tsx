import { useState } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { ChooseRow } from '@/components/selectors/ChooseRow';
import { colors, type ClassSelectorTheme } from '@/components/tokens';
import { i18nKeys } from '@/i18n';
import type { SchoolBus } from '../../types';
import { BusSelectorCore } from './BusSelectorCore';
import { useChosenBus } from './useChosenBus';

interface BusSelectorProps {
  onOk: (bus: SchoolBus) => void;
  containerStyle?: StyleProp<ViewStyle>;
  theme?: Partial<ClassSelectorTheme>;
}

/** The row that shows the chosen bus and opens the choice. */
export function BusSelector({ onOk, containerStyle, theme }: BusSelectorProps) {
  const [isOpen, setIsOpen] = useState(false);
  const { bus, isLoading } = useChosenBus();
  return (
    <>
      <ChooseRow
        containerStyle={[styles.row, containerStyle]}
        isLoading={isLoading}
        label={i18nKeys.LABEL_BUS_SELECTOR}
        name={bus?.name}
        onPress={() => setIsOpen(!isOpen)}
        theme={theme}
      />
      <BusSelectorCore onOk={onOk} setVisible={setIsOpen} theme={theme} visible={isOpen} />
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    width: '100%',
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderWidth: 1,
    borderColor: colors.line.secondary,
  },
});
