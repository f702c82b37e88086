import type { ReactNode } from 'react';
import { TeacherLeavePeriod } from '@/common/constant';
import { adjustOpacity } from '@/components/tokens';
import {
  getLeaveColor,
  isCompensatoryLeave,
  type TeacherApplySettingEx,
} from '@/features/teacherAttendance';
import { useTeacherShiftPreferenceContext } from '../../context';
import { DayFrame } from '../day/DayFrame';
import { PanelTitle } from '../day/PanelTitle';
import { LeaveReason, OverTimePicker } from './LeaveDetailRows';
import { LeaveTimePicker } from './LeaveTimePicker';
import {
  LeaveAdmitStatus,
  LeavePeriodPicker,
  LeaveTypePicker,
  RemainHoliday,
} from './LeaveTypeRows';
import { useLeaveActionGroup } from './useLeaveActionGroup';
import { useLeaveForm } from './useLeaveForm';

interface LeaveApplicationPanelProps {
  setting: TeacherApplySettingEx;
  choice: ReactNode;
}

/** The day's rest: hoped for, or applied for elsewhere and changed here. */
export function LeaveApplicationPanel({ setting, choice }: LeaveApplicationPanelProps) {
  const { applyLeave, preferenceLeave } = useTeacherShiftPreferenceContext().currentRecord;
  const form = useLeaveForm(setting);
  const { actions, isSaving } = useLeaveActionGroup(setting, form);
  const { isEdit, draft, leaveTypeSetting } = form;
  const color = getLeaveColor(leaveTypeSetting?.color);
  const name = leaveTypeSetting?.name ?? '';
  return (
    <DayFrame actions={actions} choice={choice} isEdit={isEdit} isSaving={isSaving} title={name}>
      {leaveTypeSetting && (
        <PanelTitle
          bgColor={adjustOpacity(color)}
          color={color}
          title={`${name}(${leaveTypeSetting.shortName})`}
        />
      )}
      <LeaveAdmitStatus form={form} leave={applyLeave} />
      <LeaveTypePicker form={form} isSaved={!!applyLeave?.leaveApplyId || !!preferenceLeave?.id} />
      <RemainHoliday form={form} />
      {leaveTypeSetting && (
        <>
          <LeavePeriodPicker form={form} />
          {isCompensatoryLeave(leaveTypeSetting.type) && <OverTimePicker form={form} />}
          {draft.leavePeriod === TeacherLeavePeriod.TimeUnit && <LeaveTimePicker form={form} />}
          <LeaveReason form={form} />
        </>
      )}
    </DayFrame>
  );
}
