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
import type { PreferenceReply } from './types';
import { useTeacherPreferenceAlert } from './useTeacherPreferenceAlert';

const keys = noCacheQueryKeys.teacherShiftPreference;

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
      if (reply?.msgKey) alert({ message: describe(reply.msgKey) });
      else onDone?.();
    },
  });
}

function useDescribeApply(setting: TeacherApplySettingEx | undefined): Describe {
  const t = useTranslate();
  return (msgKey) => (setting ? getDisplayMessage({ msgKey, setting, t }) : msgKey);
}

export function usePreferenceSubmit(setting: TeacherApplySettingEx | undefined) {
  const describeApply = useDescribeApply(setting);
  return useChange(
    submitTeacherShiftPreference,
    undefined,
    (msgKey) => describeWish(msgKey) ?? describeApply(msgKey) ?? msgKey,
  );
}
export const usePreferenceCancel = () => useChange(cancelTeacherShiftPreference);

export const useBatchSaveTime = (onDone: () => void) =>
  useChange(
    batchSaveTeacherShiftPreferenceTime,
    onDone,
    (msgKey) => describeWish(msgKey) ?? msgKey,
  );

/** The new blocks show at once. */
export const useSaveOptions = () =>
  useMutation(saveTeacherShiftPreferenceOptionList, {
    refreshes: [keys.getTeacherPreferenceOptionList.toKey()],
    onMutate: (options) =>
      queryClient.setQueryData(keys.getTeacherPreferenceOptionList.toKey(), options),
  });

export const usePreferenceTimeUpsert = (onDone: () => void) =>
  useChange(saveTeacherShiftPreferenceTime, onDone);
export const usePreferenceTimeDelete = (onDone: () => void) =>
  useChange(deleteTeacherShiftPreferenceTime, onDone);

export const usePreferenceLeaveUpsert = (onDone: () => void) =>
  useChange(saveTeacherShiftPreferenceLeave, onDone);
export const usePreferenceLeaveDelete = (onDone: () => void) =>
  useChange(deleteTeacherShiftPreferenceLeave, onDone);

export const useApplyLeaveUpdate = (setting: TeacherApplySettingEx, onDone: () => void) =>
  useChange(editTeacherApply, onDone, useDescribeApply(setting));
export const useApplyLeaveDelete = (setting: TeacherApplySettingEx, onDone: () => void) =>
  useChange(deleteTeacherApply, onDone, useDescribeApply(setting));
