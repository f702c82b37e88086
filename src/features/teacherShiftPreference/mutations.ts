import { noCacheQueryKeys, queryClient, useMutation } from '@/core/query';
import {
  deleteTeacherApply,
  editTeacherApply,
  getDisplayMessage,
  type TeacherApplySettingEx,
} from '@/features/teacherAttendance';
import { useTranslate } from '@/i18n';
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
import type { PreferenceReply, ShiftPreferenceOption } from './types';
import { useTeacherPreferenceAlert } from './useTeacherPreferenceAlert';

const keys = noCacheQueryKeys.teacherShiftPreference;

type BatchMonth = Parameters<typeof batchSaveTeacherShiftPreferenceTime>[0];
type Setting = TeacherApplySettingEx | undefined;

/** Without a text the alert has its title alone. */
type Describe = (msgKey: string) => string | undefined;
const describeWish: Describe = (msgKey) => errMsgMapping.get(msgKey);

/** Changes a month of wishes, which is then read again. */
function useChange<Variables>(
  change: (variables: Variables) => Promise<PreferenceReply | null>,
  onDone?: () => void,
  describe = describeWish,
) {
  const alert = useTeacherPreferenceAlert();
  return useMutation(change, {
    isSingle: true,
    refreshes: [keys.getTeacherPreferenceList.toKey()],
    onSuccess: (reply) => {
      if (reply?.msgKey) alert({ message: describe(reply.msgKey), evenWhenClosed: true });
      else onDone?.();
    },
  });
}

function useDescribeApply(setting: Setting): Describe {
  const t = useTranslate();
  return (msgKey) => (setting ? getDisplayMessage({ msgKey, setting, t }) : msgKey);
}

export function usePreferenceSubmit(setting: Setting) {
  const describeApply = useDescribeApply(setting);
  const { mutate, isLoading } = useChange(
    submitTeacherShiftPreference,
    undefined,
    (msgKey) => describeWish(msgKey) ?? describeApply(msgKey) ?? msgKey,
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
    refreshes: [optionsKey],
    // The new blocks show at once.
    onMutate: (blocks) => queryClient.setQueryData(optionsKey, blocks),
  });
  const times = useChange(
    batchSaveTeacherShiftPreferenceTime,
    onDone,
    (msgKey) => describeWish(msgKey) ?? msgKey,
  );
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
