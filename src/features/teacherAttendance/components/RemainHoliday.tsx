import { StyleSheet, View } from 'react-native';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import type { RemainHolidayInfo } from '@/core/records/staffApplications';
import { i18nKeys } from '@/i18n';

interface RemainHolidayProps {
  loading: boolean;
  remainHoliday: RemainHolidayInfo | null | undefined;
}

/** How many days of a leave are left. */
export const RemainHoliday = ({ loading, remainHoliday }: RemainHolidayProps) => (
  <View style={styles.line}>
    <Text style={styles.label}>{i18nKeys.TEACHER_ATTENDANCE_VOCATION_LEFT_DAYS}</Text>
    {loading ? (
      <ActivityIndicator />
    ) : (
      <Text style={[styles.days, remainHoliday?.remainHolidayDays === 0 && styles.none]}>
        {remainHoliday?.remainHolidayDays}
      </Text>
    )}
    <Text style={styles.label}>{i18nKeys.TEACHER_ATTENDANCE_VOCATION_LEFT_DAYS_UNIT}</Text>
  </View>
);

const styles = StyleSheet.create({
  // As high as the number, so that nothing moves when it comes.
  line: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 32 },
  label: { color: colors.text.secondary },
  days: {
    color: colors.text.primaryBlue,
    fontSize: font.size.xxl,
    fontWeight: font.weight.bold,
  },
  none: { color: colors.text.primaryRed },
});
