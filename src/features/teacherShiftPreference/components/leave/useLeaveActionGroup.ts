import { TeacherLeavePeriod, TeacherLeaveType } from '@/common/constant';
import { getDayInstant, getDateStr } from '@/common/dates';
import { useConfirm } from '@/components/alerts';
import { useConfirmSaveApply } from '@/components/staffApplications';
import { isLeaveTimeEndOverToday, isNotInSummerRange } from '@/core/records/staffApplications';
import { useInstitutionBaseInfo } from '@/core/teacher';
import { i18nKeys, useTranslate } from '@/i18n';
import { TeacherShiftPreferenceStatus } from '../../constants';
import { useTeacherShiftPreferenceContext } from '../../context';
import { isLeaveComplete } from '../../leaveForm';
import {
  useApplyLeaveDelete,
  useApplyLeaveUpdate,
  usePreferenceLeaveDelete,
  usePreferenceLeaveUpsert,
} from '../../mutations';
import { getApplyEditableStatus } from '../../rules';
import { useConfirmDelete, useTeacherPreferenceAlert } from '../../useTeacherPreferenceAlert';
import type { DayActions } from '../day/ActionButtonGroup';
import { useLeaveStateContext } from './LeaveStateContext';

/** What can be done with the leave of the day: a wish, or a leave that was applied for. */
export function useLeaveActionGroup() {
  const translate = useTranslate();
  const alert = useTeacherPreferenceAlert();
  const currentTeacherId = useInstitutionBaseInfo()?.teacherId;
  const {
    monthDate,
    currentRecord,
    preferenceStatus,
    applySetting,
    startEditing,
    handleDayInputModalClose: onDone,
  } = useTeacherShiftPreferenceContext();
  const {
    draft,
    isEdit,
    leaveSetting,
    leaveTypeSetting,
    remainHolidayInfo,
    isLoadingRemainHoliday,
  } = useLeaveStateContext();
  const { applyLeave, preferenceLeave } = currentRecord;
  const application = applyLeave?.leaveApplyId ? applyLeave : undefined;

  const { upsertPreferenceLeave, isSavingPreferenceLeave } = usePreferenceLeaveUpsert(onDone);
  const { deleteShiftLeave, isDeletingShiftLeave } = usePreferenceLeaveDelete(onDone);
  const { updateApplyLeave, isSavingApplyLeave } = useApplyLeaveUpdate(applySetting, onDone);
  const { deleteApplyLeave, isDeletingApplyLeave } = useApplyLeaveDelete(applySetting, onDone);
  const isSaving =
    isSavingPreferenceLeave || isDeletingShiftLeave || isSavingApplyLeave || isDeletingApplyLeave;

  const confirmSave = useConfirmSaveApply();
  const confirmDeleteWish = useConfirmDelete();
  const leaveApplyTitle = { title: translate(i18nKeys.TEACHER_ATTENDANCE_LEAVE_APPLY) };
  const confirmDeleteApplication = useConfirm(
    translate(i18nKeys.TEACHER_ATTENDANCE_APPLY_DELETE_TITLE, leaveApplyTitle),
    translate(i18nKeys.TEACHER_ATTENDANCE_APPLY_DELETE_CONFIRM, leaveApplyTitle),
  );

  function handleSave() {
    const { leaveTypeId, leaveType, leavePeriod, leaveTimeStart = '', leaveTimeHours = 0 } = draft;
    if (!leaveTypeId || !leaveType) return;
    const title = leaveTypeSetting?.name || i18nKeys.TEACHER_PREFERENCE_ADD_LEAVE;
    const isByHour = leavePeriod === TeacherLeavePeriod.TimeUnit;
    if (isByHour && isLeaveTimeEndOverToday(leaveTimeStart, leaveTimeHours)) {
      alert({ title, message: i18nKeys.TEACHER_ATTENDANCE_APPLY_LEAVE_TIME_INVALID });
      return;
    }

    const leave = { ...draft, leaveTypeId, leaveType };
    if (application) {
      const leaveApply = {
        ...application,
        ...leave,
        leaveDate: getDayInstant(monthDate),
        overtimeDate: draft.overtimeDate && getDayInstant(draft.overtimeDate),
      };
      const change = { id: application.leaveApplyId, input: { leaveApply } };
      confirmSave({ title, isEdit: true, onOk: () => updateApplyLeave(change) });
      return;
    }
    const summerRange = remainHolidayInfo?.summerRange;
    const isSummer = leaveType === TeacherLeaveType.Summer;
    if (isSummer && summerRange && isNotInSummerRange(summerRange, monthDate)) {
      alert({ message: i18nKeys.TEACHER_ATTENDANCE_NOT_IN_SUMMER_RANGE });
      return;
    }
    upsertPreferenceLeave({ ...preferenceLeave, ...leave, leaveDate: getDateStr(monthDate) });
  }

  function handleDelete() {
    if (application) {
      confirmDeleteApplication(() => deleteApplyLeave(application.leaveApplyId));
    } else if (preferenceLeave) {
      confirmDeleteWish(() => deleteShiftLeave(preferenceLeave.leaveDate));
    }
  }

  const isOpen = preferenceStatus !== TeacherShiftPreferenceStatus.Submitted || !!application;
  const isMine = !application || getApplyEditableStatus({ currentTeacherId, ...application });
  const actions: DayActions = {
    isEdit,
    isBusy: isSaving || isLoadingRemainHoliday,
    isValid: isLeaveComplete(draft, leaveSetting, remainHolidayInfo?.remainHolidayDays),
    handleChangeEditStatus: startEditing,
    handleSave,
    handleDelete,
  };
  return { isSaving, actions: isOpen && (isEdit || isMine) ? actions : undefined };
}
