import type { DateLike } from '@/common/dates';
import {
  buildLeavePeriods,
  isCompensatoryLeave,
  isDelayOrEarlyLeave,
  type TeacherApplySettingEx,
} from '@/core/records/staffApplications';
import { DateRow, OvertimeDateListRow, PeriodRow, ReasonRow, TimeRow } from '../rows';
import type { Leave, LeaveFields } from './leaveFields';

interface LeaveRowsProps {
  leave: Leave;
  fields: LeaveFields;
  change: (fields: Partial<LeaveFields>) => void;
  labels: TeacherApplySettingEx['leaveSetting'];
  /** The worked holidays that a compensatory leave may use. */
  overtimeDates: { values: readonly DateLike[]; disabled: boolean };
}

/** What is asked depends on the type of leave. */
export const LeaveRows = ({ leave, fields, change, labels, overtimeDates }: LeaveRowsProps) => (
  <>
    <DateRow
      label={labels?.leaveDateTitle}
      onValueChange={(date) => change({ date })}
      required={labels?.leaveDateRequired}
      tips={labels?.leaveDateSubTitle}
      value={fields.date}
    />
    {isDelayOrEarlyLeave(leave.type) ? (
      <TimeRow
        label={labels?.delayOrEarlyTimeTitle}
        onValueChange={(delayOrEarlyTime) => change({ delayOrEarlyTime })}
        required={labels?.delayOrEarlyTimeRequired}
        tips={labels?.delayOrEarlyTimeSubTitle}
        value={fields.delayOrEarlyTime}
      />
    ) : (
      <PeriodRow
        onPeriodChange={(period) => change({ period })}
        onTimeHoursChange={(timeHours) => change({ timeHours })}
        onTimeStartChange={(timeStart) => change({ timeStart })}
        period={fields.period}
        periods={buildLeavePeriods(leave.setting)}
        timeHours={fields.timeHours}
        timeHoursOptions={leave.hoursOptions}
        timeStart={fields.timeStart}
      />
    )}
    {isCompensatoryLeave(leave.type) && (
      <OvertimeDateListRow
        {...overtimeDates}
        label={labels?.overtimeDateTitle}
        onValueChange={(overtimeDate) => change({ overtimeDate })}
        required={labels?.overtimeDateRequired}
        tips={labels?.overtimeDateSubTitle}
        value={fields.overtimeDate}
      />
    )}
    <ReasonRow
      label={labels?.reasonTitle}
      onValueChange={(reason) => change({ reason })}
      required={labels?.reasonRequired}
      tips={labels?.reasonSubTitle}
      value={fields.reason}
    />
  </>
);
