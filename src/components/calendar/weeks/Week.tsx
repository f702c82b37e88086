import { StyleSheet, View } from 'react-native';
import { dayRow } from '../days/dayKeys';
import type { WeekProps } from '../types';

/** The default row. */
export function Week({ weekInfo, renderDay }: WeekProps) {
  return (
    <View {...dayRow} style={styles.week}>
      {weekInfo.map((day, index) => renderDay(day, index))}
    </View>
  );
}

const styles = StyleSheet.create({
  week: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-evenly',
  },
});
