import { StyleSheet } from 'react-native';
import { Text } from '@/components/Text';
import { font } from '@/components/tokens';
import { i18nKeys } from '@/i18n';

interface AttendSummaryProps {
  attendCount: number;
  total: number;
}

/** How many of the kids are present. */
export const AttendSummary = ({ attendCount, total }: AttendSummaryProps) => (
  <Text prefix={`${attendCount}/${total}`} space=" " style={styles.count}>
    {i18nKeys.ATTENDANCE_STATE_1}
  </Text>
);

const styles = StyleSheet.create({ count: { fontSize: font.size.l } });
