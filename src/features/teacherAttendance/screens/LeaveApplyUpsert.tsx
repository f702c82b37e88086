import { TeacherLeaveType } from '@/common/constant';
import { useDraft } from '@/components/form';
import { Retry } from '@/components/LoadState';
import { useToday } from '@/core/hooks';
import { useRouteParams } from '@/core/navigation';
import {
  findLeaveType,
  buildLeaveTimeHoursOptions,
  isAbsenceLeave,
  isDelayOrEarlyLeave,
  validateLeave,
  useRemainHoliday,
  type TeacherApplySettingEx,
} from '@/core/records/staffApplications';
import { i18nKeys } from '@/i18n';
import { RemainHoliday } from '../components/RemainHoliday';
import { ApplyForm } from '../form/ApplyForm';
import { useFirstDay } from '../form/days';
import {
  createFields,
  describeLeave,
  type Leave,
  readFields,
  toLeaveApply,
} from '../form/leave/leaveFields';
import { LeaveRows } from '../form/leave/LeaveRows';
import { useSubmit } from '../form/useSubmit';

const findLeave = (
  { leaveSetting }: TeacherApplySettingEx,
  typeId: number,
  type: Leave['type'],
): Leave => ({
  type,
  setting: findLeaveType(leaveSetting?.leaveTypeMap, typeId),
  hoursOptions: leaveSetting ? buildLeaveTimeHoursOptions(leaveSetting, typeId) : [],
});

/** Files a leave, or changes one. */
export function LeaveApplyUpsert() {
  const params = useRouteParams<'teacherLeaveApplyUpsert'>();
  const { setting, detail } = params;
  const applied = detail?.leaveApply;
  const { typeId, type } = params.detail
    ? { typeId: applied?.leaveTypeId ?? 0, type: applied?.leaveType ?? TeacherLeaveType.Custom }
    : params;
  const leave = findLeave(setting, typeId, type);
  const name = i18nKeys.TEACHER_ATTENDANCE_LEAVE_APPLY;
  const firstDay = useFirstDay(params.day, useToday());
  const { draft: fields, change } = useDraft(
    applied ? readFields(leave, applied) : createFields(leave, firstDay),
    { title: name, asks: 'always' },
  );
  const remaining = useRemainHoliday({
    leaveDate: fields.date,
    leaveTypeId: leave.setting.id,
    leaveApplyId: detail?.id,
  });
  const sending = useSubmit({ setting, detail, name, date: fields.date });
  const isLimited = !isAbsenceLeave(leave.type) && !isDelayOrEarlyLeave(leave.type);

  function send() {
    const leaveApply = toLeaveApply(leave, fields);
    sending.submit({
      fault: validateLeave(leaveApply, setting.leaveSetting),
      part: { leaveApply },
      log: describeLeave(leave, fields, leaveApply),
    });
  }
  return (
    <ApplyForm
      disabled={remaining.isFetching || (isLimited && !remaining.data?.remainHolidayDays)}
      head={
        isLimited && (
          <>
            <RemainHoliday loading={remaining.isFetching} remainHoliday={remaining.data} />
            {remaining.isError && !remaining.data && <Retry onRetry={remaining.refetch} />}
          </>
        )
      }
      onSend={send}
      sending={sending}
      title={leave.setting.name}
    >
      <LeaveRows
        change={change}
        fields={fields}
        labels={setting.leaveSetting}
        leave={leave}
        overtimeDates={{
          values: remaining.data?.remainOvertimeList ?? [],
          disabled: remaining.isFetching,
        }}
      />
    </ApplyForm>
  );
}
