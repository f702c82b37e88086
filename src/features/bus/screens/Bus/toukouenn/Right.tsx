import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { i18nKeys } from '@/i18n';

interface RightProps {
  checked: boolean;
  canSelect: boolean;
  /** When the kid came or went, if that is known already. */
  time?: string;
  onPress: () => void;
}

export const Right = ({ checked, canSelect, time, onPress }: RightProps) => (
  <View style={styles.column}>
    {canSelect ? (
      <Button
        containerStyle={styles.button}
        onPress={onPress}
        theme={checked ? uncheck : select}
        title={checked ? i18nKeys.BUS_TOUKOUENN_BTN_UNCHECK : i18nKeys.BUS_TOUKOUENN_BTN_SELECT}
        type="outline"
      />
    ) : (
      <Text style={styles.time}>{time}</Text>
    )}
  </View>
);

const select = { titleColor: colors.text.primaryBlue, outlineColor: colors.line.blue };
const uncheck = { titleColor: colors.text.fourth };

const styles = StyleSheet.create({
  column: { alignItems: 'stretch', width: 55 },
  button: { minWidth: 0, minHeight: 30, paddingHorizontal: 0, paddingVertical: 0, borderRadius: 4 },
  time: { color: colors.text.primaryBlue, fontWeight: font.weight.bold, textAlign: 'center' },
});
