import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { leaveFlagColor } from '../leaveTexts';

/** What the marks of the calendar mean. */
export const CalendarTips = () => (
  <View style={styles.legend}>
    {Object.values(leaveFlagColor).map(({ name, color }) => (
      <View key={name} style={styles.entry}>
        <View style={[styles.dot, { backgroundColor: color }]} />
        <Text style={styles.name}>{name}</Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  legend: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: 12,
    paddingHorizontal: 16,
    paddingBottom: 8,
    backgroundColor: colors.background.primary,
  },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  name: { color: colors.text.secondary, fontSize: font.size.s },
});
