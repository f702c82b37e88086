import { useState } from 'react';
import type { TeacherApplySettingEx } from '@/features/teacherAttendance';
import { buildLeavePeriods, useRemainHoliday } from '@/features/teacherAttendance';
import { useTeacherShiftPreferenceContext } from '../../context';
import { getLeaveTypeList, type LeaveDraft, settleDraft, toDraft } from '../../leaveForm';
import { isPreferenceSaved } from '../../rules';

/** The leave of the day as it is being typed, and what can be chosen for it. */
export function useLeaveForm({ leaveSetting }: TeacherApplySettingEx) {
  const { monthDate, currentRecord } = useTeacherShiftPreferenceContext();
  const [isEdit, setIsEdit] = useState(!isPreferenceSaved(currentRecord));
  const [typed, setTyped] = useState(() => toDraft(currentRecord));

  const leaveTypeList = getLeaveTypeList(leaveSetting, toDraft(currentRecord).leaveTypeId);
  const draft = settleDraft(typed, { setting: leaveSetting, types: leaveTypeList, isEdit });
  const leaveTypeSetting = leaveTypeList.find(({ id }) => id === draft.leaveTypeId);
  const remaining = useRemainHoliday({
    leaveDate: monthDate,
    leaveTypeId: draft.leaveTypeId ?? 0,
    leaveApplyId: currentRecord.applyLeave?.leaveApplyId,
  });
  return {
    isEdit,
    startEditing: () => setIsEdit(true),
    draft,
    change: (members: Partial<LeaveDraft>) => setTyped({ ...draft, ...members }),
    leaveSetting,
    leaveTypeList,
    leaveTypeSetting,
    leavePeriodList: leaveTypeSetting ? buildLeavePeriods(leaveTypeSetting) : [],
    remainHolidayInfo: remaining.data,
    isLoadingRemainHoliday: remaining.isFetching,
  };
}

export type LeaveForm = ReturnType<typeof useLeaveForm>;
