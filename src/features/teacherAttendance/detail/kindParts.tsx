import { TeacherLeavePeriod } from '@/common/constant';
import { getDisplayTime } from '@/common/dates';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { Text } from '@/components/Text';
import { font } from '@/components/tokens';
import {
  getDateWeekInfo,
  getLeaveTimeRange,
  isCompensatoryLeave,
  isDelayOrEarlyLeave,
  type TeacherApplySettingEx,
  type TeacherLeaveApply,
  type TeacherOvertimeApply,
  type TeacherPunchApply,
} from '@/core/records/staffApplications';
import { getPunchActionLabelName } from '@/core/records/staffPunches';
import { useTeacherPunchSettingQuery } from '@/core/teacher';
import { i18nKeys, useTranslate } from '@/i18n';
import { Row, styles as rowStyles } from '../form/rows/Row';
import { Value } from '../form/rows/Value';

interface PartProps<Item> {
  item: Item;
  /** The institution's labels. */
  setting: TeacherApplySettingEx;
}

interface MemberProps {
  label: string | undefined;
  value: string | null | undefined;
}

const Member = ({ label, value }: MemberProps) => (
  <Row label={label}>
    <Value isFixed text={value ?? ''} />
  </Row>
);

/** "2024/04/01 月曜日" */
function Day({ label, value }: MemberProps) {
  const translate = useTranslate();
  const day = value ? getDateWeekInfo(value) : undefined;
  return <Member label={label} value={day && `${day.date} ${translate(day.week)}`} />;
}

const reasonStyle = { lineHeight: font.size.m * 1.6 };

const Reason = ({ label, value }: MemberProps) => (
  <Row isBelow label={label}>
    {!!value && <Text style={reasonStyle}>{value}</Text>}
  </Row>
);

function Period({ item }: { item: TeacherLeaveApply }) {
  const translate = useTranslate();
  const { leavePeriod } = item;
  return (
    <>
      <Member
        label={i18nKeys.TEACHER_ATTENDANCE_LEAVE_PERIOD}
        value={leavePeriod && TeacherLeavePeriod.getDescription(leavePeriod)}
      />
      {leavePeriod === TeacherLeavePeriod.TimeUnit && (
        <Row containerStyle={rowStyles.indent}>
          <Value isFixed text={getLeaveTimeRange(item, translate)} />
        </Row>
      )}
    </>
  );
}

export function LeaveApplyPart({ item, setting }: PartProps<TeacherLeaveApply>) {
  const labels = setting.leaveSetting;
  return (
    <>
      <Day label={labels?.leaveDateTitle} value={item.leaveDate} />
      {isDelayOrEarlyLeave(item.leaveType) ? (
        <Member
          label={labels?.delayOrEarlyTimeTitle}
          value={getDisplayTime(item.delayOrEarlyTime)}
        />
      ) : (
        <Period item={item} />
      )}
      {isCompensatoryLeave(item.leaveType) && (
        <Day label={labels?.overtimeDateTitle} value={item.overtimeDate} />
      )}
      <Reason label={labels?.reasonTitle} value={item.reason} />
    </>
  );
}

export function PunchApplyPart({ item, setting }: PartProps<TeacherPunchApply>) {
  const { data: works, isLoading } = useTeacherPunchSettingQuery();
  const labels = setting.punchSetting;
  return (
    <>
      <Day label={labels?.punchDateTitle} value={item.punchDate} />
      <Row label={i18nKeys.TEACHER_ATTENDANCE_PUNCH_ACTION_TYPE}>
        {isLoading ? (
          <ActivityIndicator />
        ) : (
          <Value isFixed text={(works && getPunchActionLabelName(works, item.punchAction)) ?? ''} />
        )}
      </Row>
      <Member label={labels?.punchTimeTitle} value={getDisplayTime(item.punchTime)} />
      <Reason label={labels?.reasonTitle} value={item.reason} />
    </>
  );
}

export function OvertimeApplyPart({ item, setting }: PartProps<TeacherOvertimeApply>) {
  const labels = setting.overtimeSetting;
  return (
    <>
      <Day label={labels?.overtimeDateTitle} value={item.overtimeDate} />
      <Day label={labels?.leaveDateTitle} value={item.leaveDate} />
      <Reason label={labels?.reasonTitle} value={item.reason} />
    </>
  );
}
