import type { ErrorMessageKeyMap } from '@/core/errors';
import { noCacheQueryKeys, queryClient, useMutation } from '@/core/query';
import {
  deleteTeacherApply,
  editTeacherApply,
  getDisplayMessage,
  type TeacherApplySettingEx,
} from '@/core/records/staffApplications';
import { i18nKeys, useTranslate } from '@/i18n';
import {
  batchSaveTeacherShiftPreferenceTime,
  cancelTeacherShiftPreference,
  deleteTeacherShiftPreferenceLeave,
  deleteTeacherShiftPreferenceTime,
  saveTeacherShiftPreferenceLeave,
  saveTeacherShiftPreferenceOptionList,
  saveTeacherShiftPreferenceTime,
  submitTeacherShiftPreference,
} from './api';
import { errMsgMapping } from './constants';
import type { ShiftPreferenceOption } from './types';

const keys = noCacheQueryKeys.teacherShiftPreference;

type BatchMonth = Parameters<typeof batchSaveTeacherShiftPreferenceTime>[0];
type Setting = TeacherApplySettingEx | undefined;

const describeWish = (msgKey: string) => errMsgMapping.get(msgKey);

/** Changes a month of wishes, which is then read again. */
const useChange = <Variables>(
  change: (variables: Variables) => Promise<void>,
  onSuccess?: () => void,
  refusals: ErrorMessageKeyMap = describeWish,
) =>
  useMutation(change, {
    title: i18nKeys.QK_TEACHER_PREFERENCE,
    refusals,
    refreshes: [keys.getTeacherPreferenceList.toKey()],
    onSuccess,
  });

function useDescribeApply(setting: Setting) {
  const t = useTranslate();
  return (msgKey: string) => getDisplayMessage({ msgKey, setting, t });
}

export function usePreferenceSubmit(setting: Setting) {
  const describeApply = useDescribeApply(setting);
  const { mutate, isLoading } = useChange(
    submitTeacherShiftPreference,
    undefined,
    (msgKey) => describeWish(msgKey) ?? describeApply(msgKey),
  );
  return { submit: mutate, isSubmitting: isLoading };
}
export function usePreferenceCancel() {
  const { mutate, isLoading } = useChange(cancelTeacherShiftPreference);
  return { cancel: mutate, isCancelling: isLoading };
}

/** Keeps the blocks for next time, and gives their times to the days of a month. */
export function useBatchUpsert(onDone: () => void) {
  const optionsKey = keys.getTeacherPreferenceOptionList.toKey();
  const options = useMutation(saveTeacherShiftPreferenceOptionList, {
    // Behind the former ones, which nobody waits for.
    isParallel: true,
    title: i18nKeys.QK_TEACHER_PREFERENCE,
    refreshes: [optionsKey],
    // The new blocks show at once.
    onMutate: (blocks) => queryClient.setQueryData(optionsKey, blocks),
  });
  const times = useChange(batchSaveTeacherShiftPreferenceTime, onDone);
  return {
    batchSaveUpsertTime(blocks: ShiftPreferenceOption[], month: BatchMonth) {
      options.mutate(blocks);
      times.mutate(month);
    },
    isSaving: times.isLoading,
  };
}

export function usePreferenceTimeUpsert(onDone: () => void) {
  const { mutate, isLoading } = useChange(saveTeacherShiftPreferenceTime, onDone);
  return { singleUpdateShiftTime: mutate, isSavingShiftTime: isLoading };
}
export function usePreferenceTimeDelete(onDone: () => void) {
  const { mutate, isLoading } = useChange(deleteTeacherShiftPreferenceTime, onDone);
  return { deletePreferenceTime: mutate, isDeletingPreferenceTime: isLoading };
}

export function usePreferenceLeaveUpsert(onDone: () => void) {
  const { mutate, isLoading } = useChange(saveTeacherShiftPreferenceLeave, onDone);
  return { upsertPreferenceLeave: mutate, isSavingPreferenceLeave: isLoading };
}
export function usePreferenceLeaveDelete(onDone: () => void) {
  const { mutate, isLoading } = useChange(deleteTeacherShiftPreferenceLeave, onDone);
  return { deleteShiftLeave: mutate, isDeletingShiftLeave: isLoading };
}

export function useApplyLeaveUpdate(setting: Setting, onDone: () => void) {
  const { mutate, isLoading } = useChange(editTeacherApply, onDone, useDescribeApply(setting));
  return { updateApplyLeave: mutate, isSavingApplyLeave: isLoading };
}
export function useApplyLeaveDelete(setting: Setting, onDone: () => void) {
  const { mutate, isLoading } = useChange(deleteTeacherApply, onDone, useDescribeApply(setting));
  return { deleteApplyLeave: mutate, isDeletingApplyLeave: isLoading };
}
