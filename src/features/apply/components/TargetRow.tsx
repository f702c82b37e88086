import { Pressable, StyleSheet } from 'react-native';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';

interface TargetRowProps {
  label: string;
  isChosen: boolean;
  onPress: () => void;
}

/** One of the choices that stand below each other in a form. */
export const TargetRow = ({ label, isChosen, onPress }: TargetRowProps) => (
  <Pressable
    accessibilityRole="radio"
    aria-checked={isChosen}
    onPress={onPress}
    style={[styles.row, isChosen && styles.chosen]}
  >
    <Text style={styles.label}>{label}</Text>
    {isChosen && <Icon color={colors.ui.primary} name="zp-checkmark-outline" size={font.size.xl} />}
  </Pressable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 10,
    borderRadius: 8,
  },
  chosen: { backgroundColor: colors.background.lightGrey },
  label: { flex: 1 },
});
