import { StyleSheet, View } from 'react-native';
import { TeacherLeavePeriod } from '@/common/constant';
import { dateFormat, toLocal, getDisplayTime } from '@/common/dates';
import { Text } from '@/components/Text';
import {
  buildLeavePeriods,
  getLeaveTypeSetting,
  getTitle,
  type TeacherApplySettingEx,
} from '@/core/records/staffApplications';
import { getPunchActionLabelName } from '@/core/records/staffPunches';
import type { TeacherWorksSetting } from '@/core/teacher';
import { Line, useBuildCoreInfo } from '@/features/teacherAttendance';
import { i18nKeys } from '@/i18n';
import type { TeacherAdmitItem } from '../../types';

interface SubtitleProps {
  item: TeacherAdmitItem;
  /** That of the application's type. */
  setting: TeacherApplySettingEx | undefined;
  works: TeacherWorksSetting | undefined;
}

const toMonthAndDay = (date: string) => dateFormat(toLocal(date), 'MM/dd');

function LeaveLines({ item, setting }: SubtitleProps) {
  const { leaveApply } = item;
  if (!leaveApply) return null;
  const { leaveDate, leavePeriod } = leaveApply;
  const hasChoice = buildLeavePeriods(getLeaveTypeSetting(item, setting)).length > 1;
  return (
    <>
      <Line label={setting?.leaveSetting?.leaveDateTitle} value={toMonthAndDay(leaveDate)} />
      {hasChoice && !!leavePeriod && (
        <Line
          label={i18nKeys.TEACHER_ATTENDANCE_LEAVE_PERIOD}
          value={TeacherLeavePeriod.getDescription(leavePeriod)}
        />
      )}
    </>
  );
}

function PunchLines({ item: { punchApply }, setting, works }: SubtitleProps) {
  if (!punchApply) return null;
  const { punchDate, punchAction, punchTime } = punchApply;
  return (
    <>
      <Line label={setting?.punchSetting?.punchDateTitle} value={toMonthAndDay(punchDate)} />
      <Line
        label={works && getPunchActionLabelName(works, punchAction)}
        value={getDisplayTime(punchTime)}
      />
    </>
  );
}

/** What an application asks for, in a few words. */
export function Subtitle(props: SubtitleProps) {
  const { item, setting } = props;
  const { teacherApplyType, leaveApply, overtimeApply } = item;
  const describe = useBuildCoreInfo('detail');
  const entry = { type: 'apply', data: item, setting: { [teacherApplyType]: setting } } as const;
  return (
    <View style={styles.lines}>
      <View style={[styles.badge, { borderLeftColor: describe(entry).color }]}>
        <Text variant="note">{getTitle(setting, leaveApply?.leaveTypeId)}</Text>
      </View>
      <LeaveLines {...props} />
      <PunchLines {...props} />
      {overtimeApply && (
        <Line
          label={setting?.overtimeSetting?.overtimeDateTitle}
          value={toMonthAndDay(overtimeApply.overtimeDate)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  lines: { gap: 3 },
  badge: { borderLeftWidth: 4, paddingLeft: 6 },
});
