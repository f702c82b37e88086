import { useIsFocused } from '@react-navigation/native';
import { useDraft } from '@/components/form';
import { i18nKeys } from '@/i18n';
import { buildTimeEntries, findBlock, isBlockComplete } from '../../batch';
import { WEEKS_AND_HOLIDAY } from '../../constants';
import { useTeacherShiftPreferenceContext } from '../../context';
import { useBatchUpsert } from '../../mutations';
import { useTeacherOptionQuery } from '../../queries';
import type { ShiftPreferenceOption } from '../../types';

/** The blocks as they are being edited; without a change, those that the service has. */
export function useBatchInputModal() {
  const {
    monthDate,
    yearMonth,
    holidayMap,
    preferenceDetailList,
    isLoading,
    shiftBatchInputModalVisible,
    handleBatchInputModalClose,
  } = useTeacherShiftPreferenceContext();
  const saved = useTeacherOptionQuery();
  const { draft, change, reset } = useDraft<{ blocks: ShiftPreferenceOption[] }>(
    { blocks: saved.data ?? [] },
    { title: i18nKeys.TEACHER_PREFERENCE_BATCH_SETTING },
  );
  const { blocks } = draft;

  function close() {
    handleBatchInputModalClose();
    reset();
  }
  const { batchSaveUpsertTime, isSaving } = useBatchUpsert(close);
  // Holidays and days of leave that are still on their way would get the times of the others, and blocks
  // that could not be read would be overwritten.
  const isReady =
    saved.isSuccess && !saved.isFetching && holidayMap && preferenceDetailList && !isLoading;
  // A pressed notification opens its screen; the blocks wait here.
  const isFocused = useIsFocused();

  return {
    isVisible: shiftBatchInputModalVisible && isFocused,
    saved,
    blocks,
    isSaving,
    allDaysIsSelected: WEEKS_AND_HOLIDAY.every(({ id }) => findBlock(blocks, id)),
    isDisabled: !isReady || !blocks.every(isBlockComplete),
    handleAddOption: () => change({ blocks: [...blocks, { days: [] }] }),
    handleChangeOption: (index: number, block: ShiftPreferenceOption) =>
      change({ blocks: blocks.with(index, block) }),
    handleDeleteOption: (index: number) => change({ blocks: blocks.toSpliced(index, 1) }),
    handleClose() {
      if (!isSaving) close();
    },
    handleOk() {
      if (!isReady) return;
      const detailList = buildTimeEntries({ monthDate, holidayMap, preferenceDetailList, blocks });
      batchSaveUpsertTime(blocks, { ...yearMonth, detailList });
    },
  };
}
