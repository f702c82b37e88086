import { StyleSheet, View } from 'react-native';
import { dateFormat } from '@/common/dates';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import type { LeaveRecord } from '@/core/records/leave';
import { i18nKeys } from '@/i18n';
import { getDayRange, isMultiDay } from '../leaveTexts';
import { useGetReasonTextById } from '../reasons';

/** When the kid is away and why, and what the parents wrote. */
export function LeaveItemContent({ leave }: { leave: LeaveRecord }) {
  const { leaveStartDate: start, leaveEndDate: end, reason, memo, sendTime } = leave;
  const getReasonText = useGetReasonTextById();
  return (
    <>
      <View style={styles.line}>
        <Text style={styles.days}>{getDayRange(start, end)}</Text>
        {typeof reason === 'number' && (
          <Text numberOfLines={1} style={styles.reason}>
            {getReasonText(reason)}
          </Text>
        )}
        {isMultiDay(start, end) && (
          <Text numberOfLines={1} style={styles.tag}>
            {i18nKeys.LEAVE_MULTI_DAY}
          </Text>
        )}
      </View>
      <View style={styles.memo}>
        <Text ignoreLineBreak numberOfLines={1} style={styles.text}>
          {memo ?? ''}
        </Text>
        {!!sendTime && <Text style={styles.time}>{dateFormat(sendTime, 'yyyy/MM/dd HH:mm')}</Text>}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'baseline', gap: 8 },
  days: { fontSize: font.size.m },
  reason: { flexShrink: 1, fontSize: font.size.m },
  tag: {
    flexShrink: 0,
    paddingHorizontal: 6,
    borderRadius: 4,
    color: colors.text.secondary,
    backgroundColor: colors.background.lightGrey,
    fontSize: font.size.xs,
    lineHeight: font.size.xs * 1.6,
  },
  memo: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    // Below the picture, too: every word that fits spares a press.
    marginLeft: -50,
    marginTop: 8,
    paddingTop: 8,
    borderTopWidth: 1,
    borderTopColor: colors.line.secondary,
  },
  text: { flex: 1, color: colors.text.secondary },
  time: { fontSize: font.size.xs, color: colors.text.third },
});
