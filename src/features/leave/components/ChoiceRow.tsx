import { StyleSheet, View } from 'react-native';
import { FieldRow } from '@/components/Card';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';

interface ChoiceRowProps {
  /** Text keys or texts. */
  label: string;
  value: string;
  isLocked: boolean;
}

/** A row of the form with what is chosen; the whole of it opens the choice. */
export const ChoiceRow = ({ label, value, isLocked }: ChoiceRowProps) =>
  isLocked ? (
    <FieldRow label={label} value={value} />
  ) : (
    <FieldRow label={label}>
      <View style={styles.choice}>
        <Text style={styles.value}>{value}</Text>
        <Icon color={colors.icon.primary} name="zp-caret-down" size={font.size.l} />
      </View>
    </FieldRow>
  );

const styles = StyleSheet.create({
  choice: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 6 },
  value: { flexShrink: 1 },
});
