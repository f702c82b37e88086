/*
 * Draws a small coloured badge for a category's status. Both its colour and its wording are looked
 * up from the same status, which may be null or missing.
 */
import { StyleSheet, View } from 'react-native';
import { QkCloudCategoryStatus } from '@/common/constant';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';

interface CategoryStatusProps {
  status?: QkCloudCategoryStatus | null;
}

/** Whether guardians see the files of a category now. */
export const CategoryStatus = ({ status }: CategoryStatusProps) => (
  <View style={[styles.badge, { backgroundColor: QkCloudCategoryStatus.getColor(status) }]}>
    <Text style={styles.text}>{QkCloudCategoryStatus.getDescription(status)}</Text>
  </View>
);

/**
 * In a column, alignSelf keeps the badge as wide as its text instead of stretched.
 */
const styles = StyleSheet.create({
  badge: { alignSelf: 'flex-start', paddingHorizontal: 6, paddingVertical: 2, borderRadius: 8 },
  text: { color: colors.text.inverse, fontSize: font.size.xxxs },
});
