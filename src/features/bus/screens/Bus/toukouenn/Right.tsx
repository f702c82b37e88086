import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { i18nKeys } from '@/i18n';

interface RightProps {
  checked: boolean;
  canSelect: boolean;
  /** When the kid came or went, if that is known already. */
  time?: string;
}

/** What a press on the row does. It looks like a button of its own, which a button cannot hold. */
export const Right = ({ checked, canSelect, time }: RightProps) => (
  <View style={styles.column}>
    {canSelect ? (
      <View style={[styles.button, checked && styles.uncheck]}>
        <Text style={checked ? styles.uncheckTitle : styles.title}>
          {checked ? i18nKeys.BUS_TOUKOUENN_BTN_UNCHECK : i18nKeys.BUS_TOUKOUENN_BTN_SELECT}
        </Text>
      </View>
    ) : (
      <Text style={styles.time}>{time}</Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  column: { width: 55 },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 30,
    borderWidth: 1,
    borderColor: colors.line.blue,
    borderRadius: 4,
    backgroundColor: colors.background.primary,
  },
  uncheck: { borderColor: colors.line.primary },
  title: { color: colors.text.primaryBlue },
  uncheckTitle: { color: colors.text.fourth },
  time: { color: colors.text.primaryBlue, fontWeight: font.weight.bold, textAlign: 'center' },
});
