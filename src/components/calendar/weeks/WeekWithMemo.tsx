import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ruleHeight } from '../sizes';
import type { WeekProps } from '../types';

/** A week below a line, which is thicker for the present one. */
export const WeekWithMemo = memo(function Week({ weekInfo, renderDay }: WeekProps) {
  const isCurrent = weekInfo.some(({ isCurrentWeek }) => isCurrentWeek);
  return (
    <View style={styles.week}>
      <View style={isCurrent ? styles.currentRule : styles.rule} />
      <View style={styles.days}>{weekInfo.map((day) => renderDay(day))}</View>
    </View>
  );
});
WeekWithMemo.displayName = 'WeekWithMemo';

const styles = StyleSheet.create({
  // The days of all weeks are equally high, whatever their rule.
  week: { flexGrow: 1 },
  rule: { height: ruleHeight.usual, backgroundColor: '#ccc' },
  currentRule: { height: ruleHeight.current, backgroundColor: '#84B6EC' },
  days: { flexGrow: 1, flexDirection: 'row', height: 0 },
});
