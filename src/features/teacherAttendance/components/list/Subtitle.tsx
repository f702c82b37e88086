import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { useTeacherPunchSettingQuery } from '@/core/teacher';
import { i18nKeys } from '@/i18n';
import { getShiftWorkTimeRange } from '../../shifts';
import type { AttendanceEntry } from '../../types';
import { getApplyLines } from '../applyLines';
import { Line } from '../Line';
import { PunchItem } from '../PunchItem';

/** An entry in a few words. */
export function Subtitle(entry: AttendanceEntry) {
  if (entry.type === 'apply') return <ApplyItem {...entry} />;
  if (entry.type === 'punch') return <PunchItem entry={entry} style={styles.lines} />;
  return (
    <Text prefix={i18nKeys.TEACHER_ATTENDANCE_SHIFT_WORK_TIME_LABEL} variant="note">
      {getShiftWorkTimeRange(entry.data, entry.setting)}
    </Text>
  );
}

function ApplyItem({ data, setting }: Extract<AttendanceEntry, { type: 'apply' }>) {
  const { data: works } = useTeacherPunchSettingQuery();
  return (
    <View style={styles.lines}>
      {getApplyLines(data, setting, works).short.map(([label, value], index) => (
        <Line key={index} label={label} value={value} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ lines: { gap: 3 } });
