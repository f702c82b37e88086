import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';

export interface PickerLabelProps {
  title: string;
  valueText?: string;
  style?: StyleProp<ViewStyle>;
}

/** A row with the name of what is chosen on one side and the choice on the other, for `customLabelComponent`. */
export function PickerLabel({ title, valueText, style }: PickerLabelProps) {
  return (
    <View style={[styles.row, style]}>
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      <Text numberOfLines={1} style={styles.value}>
        {valueText}
      </Text>
      <Icon color="#888" name="zp-caret-down" size={font.size.l} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 10,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: colors.line.secondary,
    backgroundColor: colors.background.primary,
  },
  title: { color: colors.text.third },
  value: { flex: 1, paddingHorizontal: 8, textAlign: 'right' },
});
