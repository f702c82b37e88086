import { TeacherShiftPreferenceStatus } from '../../constants';
import { useTeacherShiftPreferenceContext } from '../../context';
import { usePreferenceTimeDelete, usePreferenceTimeUpsert } from '../../mutations';
import { useConfirmDelete } from '../../useTeacherPreferenceAlert';
import type { DayActions } from './ActionButtonGroup';

/** The time as it is being entered, and what can be done with it until the month is due. */
export function usePreferenceTimeActionGroup() {
  const {
    currentRecord: { date, preferenceTime },
    dayInput: { isEdit, timeRange = preferenceTime },
    changeDayInput,
    startEditing,
    isOverDeadline,
    preferenceStatus,
    handleDayInputModalClose: onDone,
  } = useTeacherShiftPreferenceContext();
  const { startTime = '', endTime = '' } = timeRange ?? {};
  const { singleUpdateShiftTime, isSavingShiftTime } = usePreferenceTimeUpsert(onDone);
  const { deletePreferenceTime, isDeletingPreferenceTime } = usePreferenceTimeDelete(onDone);
  const confirmDelete = useConfirmDelete();

  const isSaving = isSavingShiftTime || isDeletingPreferenceTime;
  const isOpen = !isOverDeadline && preferenceStatus !== TeacherShiftPreferenceStatus.Submitted;
  const isValid = startTime !== '' && endTime > startTime;
  const actions: DayActions = {
    isEdit,
    isBusy: isSaving,
    isValid,
    isEditDisabled: !isValid,
    handleChangeEditStatus: startEditing,
    handleSave: () => singleUpdateShiftTime({ date, startTime, endTime }),
    handleDelete: () => confirmDelete(() => deletePreferenceTime(date)),
  };
  return {
    startTime,
    endTime,
    changeTimeRange: (range: { startTime: string; endTime: string }) =>
      changeDayInput({ timeRange: range }),
    isEditable: isEdit && isOpen,
    isSaving,
    actions: isOpen ? actions : undefined,
  };
}
