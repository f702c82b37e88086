import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { LeaveContent, type LeaveRecord } from '@/core/records/leave';
import { i18nKeys } from '@/i18n';

interface LeaveStatisticProps {
  total: number;
  leaveList?: readonly LeaveRecord[];
  /** A text key. */
  countPrefix: string;
}

/** How many leave contacts a list holds, and how many of each kind. */
export function LeaveStatistic({ total, leaveList = [], countPrefix }: LeaveStatisticProps) {
  const count = (wanted: LeaveContent) =>
    leaveList.filter(({ content }) => content === wanted).length;
  return (
    <View style={styles.line}>
      <View style={styles.sum}>
        <Text>{countPrefix}</Text>
        <Text style={styles.total}>{total}</Text>
        <Text>{i18nKeys.QK_PIECES}</Text>
      </View>
      <Text
        replacements={{
          a: count(LeaveContent.Leave_Option_Leave),
          b: count(LeaveContent.Leave_Option_Delay),
          c: count(LeaveContent.Leave_Option_Leave_Early),
          d: count(LeaveContent.Leave_Option_Bus),
        }}
        style={styles.details}
      >
        {i18nKeys.LEAVE_QUERY_RESULT_STAT}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    columnGap: 12,
    paddingVertical: 8,
  },
  sum: { flexDirection: 'row', alignItems: 'baseline', gap: 4 },
  total: {
    color: colors.text.primaryBlue,
    fontSize: font.size.xxl,
    fontWeight: font.weight.bold,
  },
  details: { flexShrink: 1, color: colors.text.secondary },
});
