import { createContext, use, type PropsWithChildren } from 'react';
import { getLeaveColor } from '@/components/staffApplications';
import { adjustOpacity } from '@/components/tokens';
import { buildLeavePeriods, useRemainHoliday } from '@/core/records/staffApplications';
import { useTeacherShiftPreferenceContext } from '../../context';
import { getLeaveTypeList, type LeaveDraft, settleDraft, toDraft } from '../../leaveForm';

/** The leave of the day as it is being entered, and what can be chosen for it. */
function useLeaveState() {
  const { monthDate, currentRecord, applySetting, dayInput, changeDayInput } =
    useTeacherShiftPreferenceContext();
  const { isEdit } = dayInput;
  const leaveSetting = applySetting?.leaveSetting;
  const leaveInfo = toDraft(currentRecord);
  const leaveTypeList = getLeaveTypeList(leaveSetting, leaveInfo.leaveTypeId);
  const draft = settleDraft(dayInput.leave ?? leaveInfo, {
    setting: leaveSetting,
    types: leaveTypeList,
    isEdit,
  });
  const leaveTypeSetting = leaveTypeList.find(({ id }) => id === draft.leaveTypeId);
  const leaveFgColor = getLeaveColor(leaveTypeSetting?.color);
  const remaining = useRemainHoliday({
    leaveDate: monthDate,
    leaveTypeId: draft.leaveTypeId ?? 0,
    leaveApplyId: currentRecord.applyLeave?.leaveApplyId,
  });
  return {
    isEdit,
    draft,
    change: (members: Partial<LeaveDraft>) => changeDayInput({ leave: { ...draft, ...members } }),
    leaveSetting,
    leaveTypeList,
    leaveTypeSetting,
    leaveFgColor,
    leaveBgColor: adjustOpacity(leaveFgColor),
    leavePeriodList: leaveTypeSetting ? buildLeavePeriods(leaveTypeSetting) : [],
    remainHolidayInfo: remaining.data,
    isLoadingRemainHoliday: remaining.isFetching,
    /** For days that could not be read: how to read them again. */
    reloadRemainHoliday: remaining.isError && !remaining.data ? remaining.refetch : undefined,
  };
}

const Context = createContext<ReturnType<typeof useLeaveState> | undefined>(undefined);

export const LeaveStateContextProvider = ({ children }: PropsWithChildren) => (
  <Context value={useLeaveState()}>{children}</Context>
);

export function useLeaveStateContext() {
  const context = use(Context);
  if (!context) throw new Error('A leave is only entered in its panel.');
  return context;
}
