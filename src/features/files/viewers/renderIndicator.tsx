import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';

/** Which of several pages or pictures shows, counted from 1. */
export const renderIndicator = (current: number, total: number) => (
  <View pointerEvents="none" style={styles.place}>
    <View style={styles.label}>
      <Text style={styles.text}>{`${current} / ${total}`}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  place: { position: 'absolute', top: 12, left: 0, right: 0, alignItems: 'center' },
  label: {
    paddingVertical: 4,
    paddingHorizontal: 14,
    borderRadius: 14,
    backgroundColor: 'rgba(255, 255, 255, 0.8)',
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.2)',
  },
  text: { fontSize: font.size.m, color: colors.text.primary, fontVariant: ['tabular-nums'] },
});
