import { Pressable, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { AttendState } from '@/core/records/classRecords';
import { i18nKeys } from '@/i18n';
import { ATTEND_NAME_MAP, ATTEND_SUMMARY_STATE_COLOR_MAP } from '../../attendStates';
import { type KidRow, useKidAttend } from '../../kidAttend';

interface DayAttendSummaryProps {
  kidAttendList: readonly KidRow[];
  hasFlodIcon: boolean;
  isOpenDetail: boolean;
  disabled: boolean;
  onPress: () => void;
}

const Count = ({ state, count }: { state: number; count: number }) => (
  <View style={styles.count}>
    <Text style={[styles.number, { color: ATTEND_SUMMARY_STATE_COLOR_MAP[state] }]}>{count}</Text>
    <Text style={styles.state}>{ATTEND_NAME_MAP[state]}</Text>
  </View>
);

/** How many kids are present, and how many in each other state. */
export function DayAttendSummary({
  kidAttendList,
  hasFlodIcon,
  isOpenDetail,
  disabled,
  onPress,
}: DayAttendSummaryProps) {
  const { attendList, attendCount } = useKidAttend({ kidAttendList });
  const { attend } = AttendState;
  return (
    <Pressable
      accessibilityRole={hasFlodIcon ? 'button' : undefined}
      aria-expanded={hasFlodIcon ? isOpenDetail : undefined}
      disabled={!hasFlodIcon || kidAttendList.length === 0 || disabled}
      onPress={onPress}
      style={[styles.summary, isOpenDetail && styles.open]}
    >
      <View style={styles.texts}>
        <Text variant="title">{i18nKeys.ATTENDANCE_KID_STATE_TITLE}</Text>
        <View style={styles.counts}>
          {attendCount > 0 && <Count count={attendCount} state={attend} />}
          {attendList
            .filter(({ state }) => state > attend)
            .map(({ state, kids }) => (
              <Count key={state} count={kids.length} state={state} />
            ))}
        </View>
      </View>
      {hasFlodIcon && <Icon name={isOpenDetail ? 'zt-close' : 'zt-open'} size={font.size.l} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  summary: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 44,
    paddingRight: 15,
    paddingVertical: 12,
  },
  open: { borderBottomWidth: 1, borderBottomColor: colors.line.secondary },
  texts: { flex: 1, gap: 6 },
  counts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12, rowGap: 4 },
  count: { flexDirection: 'row', alignItems: 'baseline', gap: 4 },
  number: {
    fontSize: font.size.l,
    fontWeight: font.weight.bold,
    // Some of the colours are too pale to be read on white without an edge.
    textShadowColor: colors.text.primary,
    textShadowOffset: { width: 0, height: 0 },
    textShadowRadius: 1,
  },
  state: { color: colors.text.secondary },
});
