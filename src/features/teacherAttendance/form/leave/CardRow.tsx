import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { colors, font, shadow } from '@/components/tokens';
import type { LeaveCard } from './cards';

type OnPress = (leaveTypeId: number, leaveType: LeaveCard['leaveType']) => void;

const CardBtn = ({
  svgComponent,
  name,
  leaveTypeId,
  leaveType,
  onPress,
}: LeaveCard & { onPress: OnPress }) => (
  <Pressable
    accessibilityLabel={name}
    accessibilityRole="button"
    onPress={() => onPress(leaveTypeId, leaveType)}
    style={({ pressed }) => [styles.cell, styles.card, shadow, pressed && styles.pressed]}
  >
    {svgComponent}
    <Text style={styles.name}>{name}</Text>
  </Pressable>
);

/** One card or two; a single one is as wide as the others. */
export const CardRow = ({ items, onPress }: { items: LeaveCard[]; onPress: OnPress }) => (
  <View style={styles.row}>
    {items.map((item) => (
      <CardBtn key={item.leaveTypeId} {...item} onPress={onPress} />
    ))}
    {items.length === 1 && <View style={styles.cell} />}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  cell: { flex: 1 },
  card: {
    alignItems: 'center',
    gap: 10,
    paddingVertical: 18,
    paddingHorizontal: 10,
    borderRadius: 10,
    backgroundColor: colors.background.primary,
  },
  pressed: { backgroundColor: colors.background.blueItem },
  name: { alignSelf: 'stretch', fontSize: font.size.l, textAlign: 'center' },
});
