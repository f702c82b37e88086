import { Pressable, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Text } from '@/components/Text';
import { colors, componentStyle, type ClassSelectorTheme } from '@/components/tokens';
import { i18nKeys } from '@/i18n';
import { KidSelectedIconItem } from './KidItem';

interface SelectAllProps {
  selected: boolean;
  onPress: () => void;
  disabled?: boolean;
  theme?: Partial<ClassSelectorTheme>;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Ticks every kid that shows. */
export function SelectAll({ selected, onPress, disabled, theme, containerStyle }: SelectAllProps) {
  const look = { ...componentStyle.commonClassSelector.default, ...theme };
  const { borderColor, selectedIconColor, unSelectedIconColor } = look;
  const backgroundColor = selected ? look.selectedBackgroundColor : look.backgroundColor;
  return (
    <Pressable
      accessibilityRole="checkbox"
      aria-checked={selected}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [
        styles.row,
        { borderColor, backgroundColor },
        containerStyle,
        pressed && styles.pressed,
      ]}
    >
      <Text style={styles.label}>{i18nKeys.SELECTOR_ALL_KIDS_OF_CLASS}</Text>
      <KidSelectedIconItem
        selected={selected}
        selectedIconColor={selectedIconColor}
        unSelectedIconColor={unSelectedIconColor}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 50,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
  },
  pressed: { opacity: 0.6 },
  label: { color: colors.text.secondary },
});
