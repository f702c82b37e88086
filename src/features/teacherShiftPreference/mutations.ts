import type { ErrorMessageKeyMap } from '@/core/errors';
import { noCacheQueryKeys, queryClient, useMutation, useSendOnce } from '@/core/query';
import {
  deleteTeacherApply,
  editTeacherApply,
  getDisplayMessage,
  getTeacherApplyDetail,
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
import { getMonth } from './queries';
import { isPreferenceSaved } from './rules';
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

/** After a lost answer it looks whether the wish is gone: the dialog of its day would offer to save it anew. */
function useRemoval<Id>(
  remove: (id: Id) => Promise<void>,
  isThere: (id: Id) => Promise<boolean>,
  onDone: () => void,
  refusals?: ErrorMessageKeyMap,
) {
  const removeOnce = useSendOnce<Id, true>({
    find: async ({ sent }) => ((await isThere(sent)) ? undefined : true),
  });
  return useChange((id: Id) => removeOnce(id, () => remove(id)), onDone, refusals);
}

async function isDaySaved(date: string) {
  const [year = 0, month = 0] = date.split('-').map(Number);
  const { detailList } = await getMonth({ year, month });
  return detailList.some((day) => day.date === date && isPreferenceSaved(day));
}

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

interface Batch {
  blocks: ShiftPreferenceOption[];
  month: BatchMonth;
}

/** Keeps the blocks for next time, and gives their times to the days of a month. */
export function useBatchUpsert(onDone: () => void) {
  const optionsKey = keys.getTeacherPreferenceOptionList.toKey();
  const options = useMutation(saveTeacherShiftPreferenceOptionList, {
    // Behind the former ones, which nobody waits for.
    isParallel: true,
    title: i18nKeys.QK_TEACHER_PREFERENCE,
    refreshes: [optionsKey],
  });
  const times = useChange(async ({ blocks, month }: Batch) => {
    const known = queryClient.getQueryState(optionsKey);
    await batchSaveTeacherShiftPreferenceTime(month);
    // The new blocks show at once, unless it is known by now what has become of them.
    if (queryClient.getQueryState(optionsKey) === known)
      queryClient.setQueryData(optionsKey, blocks);
  }, onDone);
  return {
    batchSaveUpsertTime(blocks: ShiftPreferenceOption[], month: BatchMonth) {
      options.mutate(blocks);
      times.mutate({ blocks, month });
    },
    isSaving: times.isLoading,
  };
}

export function usePreferenceTimeUpsert(onDone: () => void) {
  const { mutate, isLoading } = useChange(saveTeacherShiftPreferenceTime, onDone);
  return { singleUpdateShiftTime: mutate, isSavingShiftTime: isLoading };
}
export function usePreferenceTimeDelete(onDone: () => void) {
  const { mutate, isLoading } = useRemoval(deleteTeacherShiftPreferenceTime, isDaySaved, onDone);
  return { deletePreferenceTime: mutate, isDeletingPreferenceTime: isLoading };
}

export function usePreferenceLeaveUpsert(onDone: () => void) {
  const { mutate, isLoading } = useChange(saveTeacherShiftPreferenceLeave, onDone);
  return { upsertPreferenceLeave: mutate, isSavingPreferenceLeave: isLoading };
}
export function usePreferenceLeaveDelete(onDone: () => void) {
  const { mutate, isLoading } = useRemoval(deleteTeacherShiftPreferenceLeave, isDaySaved, onDone);
  return { deleteShiftLeave: mutate, isDeletingShiftLeave: isLoading };
}

export function useApplyLeaveUpdate(setting: Setting, onDone: () => void) {
  const { mutate, isLoading } = useChange(editTeacherApply, onDone, useDescribeApply(setting));
  return { updateApplyLeave: mutate, isSavingApplyLeave: isLoading };
}
export function useApplyLeaveDelete(setting: Setting, onDone: () => void) {
  const { mutate, isLoading } = useRemoval(
    deleteTeacherApply,
    async (id) => !!(await getTeacherApplyDetail(id)),
    onDone,
    useDescribeApply(setting),
  );
  return { deleteApplyLeave: mutate, isDeletingApplyLeave: isLoading };
}
