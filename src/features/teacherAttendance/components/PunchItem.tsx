import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { TeacherPunchMode, TeacherPunchActionTypeEnum } from '@/common/constant';
import { PunchLocation } from '@/components/staffPunches';
import { getPunchActionLabelName, groupPunchData } from '@/core/records/staffPunches';
import type { AttendanceEntry } from '../types';
import { Line } from './Line';

const { punchStart, punchEnd, punchRestStart, punchRestEnd } = TeacherPunchActionTypeEnum;

interface PunchItemProps {
  entry: Extract<AttendanceEntry, { type: 'punch' }>;
  /** Adds the pins that lead to a map. */
  showLocation?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** When somebody came and went, and the break where the institution punches it. */
export function PunchItem({ entry, showLocation = false, style = styles.block }: PunchItemProps) {
  const { data, setting } = entry;
  const punches = groupPunchData(data);
  const rows = [
    [punchStart, punchEnd],
    ...(setting?.punchMode === TeacherPunchMode.WithRest ? [[punchRestStart, punchRestEnd]] : []),
  ];
  return (
    <View style={style}>
      {rows.map((actions) => (
        <View key={actions[0]} style={styles.row}>
          {actions.map((action) => {
            const { punchTime, punchLocation } = punches[action];
            const label = setting ? getPunchActionLabelName(setting, action) : '';
            return (
              <View key={action} style={styles.cell}>
                <Line label={label} value={punchTime} />
                {showLocation && punchLocation && (
                  <PunchLocation location={punchLocation} punchActionName={label} />
                )}
              </View>
            );
          })}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 5, paddingHorizontal: 20, paddingVertical: 10 },
  row: { flexDirection: 'row' },
  cell: {
    flexBasis: 150,
    flexGrow: 1,
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
  },
});
