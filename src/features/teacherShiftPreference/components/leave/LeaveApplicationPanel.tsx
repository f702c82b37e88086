import type { ReactNode } from 'react';
import { TeacherLeavePeriod } from '@/common/constant';
import { isCompensatoryLeave } from '@/core/records/staffApplications';
import { DayFrame } from '../day/DayFrame';
import { PanelTitle } from '../day/PanelTitle';
import { LeaveReason, OverTimePicker } from './LeaveDetailRows';
import { useLeaveStateContext } from './LeaveStateContext';
import { LeaveTimePicker } from './LeaveTimePicker';
import {
  LeaveAdmitStatus,
  LeavePeriodPicker,
  LeaveTypePicker,
  RemainHoliday,
} from './LeaveTypeRows';
import { useLeaveActionGroup } from './useLeaveActionGroup';

function LeaveTypeTitle() {
  const { leaveTypeSetting, leaveFgColor, leaveBgColor } = useLeaveStateContext();
  if (!leaveTypeSetting) return null;
  const { name, shortName } = leaveTypeSetting;
  return <PanelTitle bgColor={leaveBgColor} color={leaveFgColor} title={`${name}(${shortName})`} />;
}

/** The day's rest: hoped for, or applied for elsewhere and changed here. */
export function LeaveApplicationPanel({ choice }: { choice: ReactNode }) {
  const { draft, leaveTypeSetting } = useLeaveStateContext();
  const { actions, isSaving } = useLeaveActionGroup();
  return (
    <DayFrame
      actions={actions}
      choice={choice}
      isSaving={isSaving}
      title={leaveTypeSetting?.name ?? ''}
    >
      <LeaveTypeTitle />
      <LeaveAdmitStatus />
      <LeaveTypePicker />
      <RemainHoliday />
      {leaveTypeSetting && (
        <>
          <LeavePeriodPicker />
          {isCompensatoryLeave(leaveTypeSetting.type) && <OverTimePicker />}
          {draft.leavePeriod === TeacherLeavePeriod.TimeUnit && <LeaveTimePicker />}
          <LeaveReason />
        </>
      )}
    </DayFrame>
  );
}
