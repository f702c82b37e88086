import { Pressable, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { InCardList } from '@/components/ListItem';
import { Text } from '@/components/Text';
import { adjustOpacity, colors, font, shadow } from '@/components/tokens';
import { useNavigation } from '@/core/navigation';
import { useTeacherPunchSettingQuery } from '@/core/teacher';
import { i18nKeys } from '@/i18n';
import { getShiftRestTimeRange, getShiftWorkTimeRange } from '../shifts';
import type { AttendanceEntry } from '../types';
import { useBuildCoreInfo } from '../useBuildCoreInfo';
import { AdmitStamp } from './AdmitStamp';
import { getApplyLines } from './applyLines';
import { Line } from './Line';
import { PunchItem } from './PunchItem';

type EntryOf<Type> = Extract<AttendanceEntry, { type: Type }>;

/** Everything about one entry of a day. */
export function DayCard({ entry }: { entry: AttendanceEntry }) {
  const { name, color } = useBuildCoreInfo('list')(entry);
  return (
    <View style={[styles.card, shadow]}>
      {/* Not a glimpse: this is where a remark is read to its end. */}
      <InCardList value={false}>
        <View style={[styles.band, { backgroundColor: adjustOpacity(color) }]}>
          <View style={[styles.bar, { backgroundColor: color }]} />
          <Text style={styles.name}>{name}</Text>
        </View>
        {entry.type === 'shift' && <ShiftItem {...entry} />}
        {entry.type === 'punch' && <PunchItem entry={entry} showLocation />}
        {entry.type === 'apply' && <ApplyItem {...entry} />}
      </InCardList>
    </View>
  );
}

function ShiftItem({ data, setting }: EntryOf<'shift'>) {
  const rest = getShiftRestTimeRange(data, setting);
  return (
    <View style={styles.lines}>
      <Text prefix={i18nKeys.TEACHER_ATTENDANCE_SHIFT_WORK_TIME_LABEL} variant="note">
        {getShiftWorkTimeRange(data, setting)}
      </Text>
      {rest !== '' && (
        <Text prefix={i18nKeys.TEACHER_ATTENDANCE_SHIFT_REST_TIME_LABEL} variant="note">
          {rest}
        </Text>
      )}
      {data.dailyRemark && (
        <Text prefix={i18nKeys.TEACHER_ATTENDANCE_SHIFT_REMARK} variant="note">
          {data.dailyRemark}
        </Text>
      )}
    </View>
  );
}

function ApplyItem(entry: EntryOf<'apply'>) {
  const { data, setting } = entry;
  const navigation = useNavigation();
  const { name: title } = useBuildCoreInfo('detail')(entry);
  const { data: works } = useTeacherPunchSettingQuery();
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() =>
        navigation.navigate('teacherApplyDetail', { applyId: data.teacherApplyId, title })
      }
      style={({ pressed }) => [styles.apply, pressed && styles.pressed]}
    >
      <View style={[styles.lines, styles.text]}>
        {getApplyLines(data, setting, works).all.map(([label, value], index) => (
          <View key={index} style={index < 2 && styles.besideStamp}>
            <Line label={label} value={value} />
          </View>
        ))}
      </View>
      <Icon name="zt-details" size={font.size.xxl} />
      <AdmitStamp right={40} size={font.size.xxl + 28} status={data.admitStatus} top={-13} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { flexGrow: 1, borderRadius: 10, backgroundColor: colors.background.primary },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 15,
    minHeight: 40,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    overflow: 'hidden',
  },
  bar: { alignSelf: 'stretch', width: 5 },
  name: {
    flex: 1,
    minWidth: 0,
    paddingVertical: 8,
    paddingRight: 15,
    fontSize: font.size.l,
    fontWeight: font.weight.bold,
  },
  lines: { gap: 5, paddingHorizontal: 20, paddingVertical: 12 },
  apply: { flexDirection: 'row', alignItems: 'center', paddingRight: 12 },
  text: { flex: 1 },
  besideStamp: { paddingRight: 40 },
  pressed: { opacity: 0.5 },
});
