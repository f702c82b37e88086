import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { useAskBeforeLeaving } from '@/components/form';
import { useOnGoBack } from '@/components/goBack';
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
  const { teacherOptionList, isFetching } = useTeacherOptionQuery();
  const [edited, setBlockOptionList] = useState<ShiftPreferenceOption[]>();
  const blockOptionList = edited ?? teacherOptionList;

  function close() {
    handleBatchInputModalClose();
    setBlockOptionList(undefined);
  }
  const { batchSaveUpsertTime, isSaving } = useBatchUpsert(close);
  // Holidays and days of leave that are still on their way would get the times of the others.
  const isReady = holidayMap && preferenceDetailList && !isLoading;
  // A pressed notification opens its screen; the blocks wait here.
  const isFocused = useIsFocused();
  const askBeforeLeaving = useAskBeforeLeaving(i18nKeys.TEACHER_PREFERENCE_BATCH_SETTING);
  useOnGoBack(edited ? askBeforeLeaving : undefined);

  return {
    isVisible: shiftBatchInputModalVisible && isFocused,
    blockOptionList,
    isFetching: isFetching && !edited,
    isSaving,
    allDaysIsSelected: WEEKS_AND_HOLIDAY.every(({ id }) => findBlock(blockOptionList, id)),
    isDisabled: !isReady || !blockOptionList.every(isBlockComplete),
    handleAddOption: () => setBlockOptionList([...blockOptionList, { days: [] }]),
    handleChangeOption: (index: number, block: ShiftPreferenceOption) =>
      setBlockOptionList(blockOptionList.with(index, block)),
    handleDeleteOption: (index: number) => setBlockOptionList(blockOptionList.toSpliced(index, 1)),
    handleClose() {
      if (!isSaving) close();
    },
    handleOk() {
      if (!isReady) return;
      const month = { monthDate, holidayMap, preferenceDetailList };
      const detailList = buildTimeEntries({ ...month, blocks: blockOptionList });
      batchSaveUpsertTime(blockOptionList, { ...yearMonth, detailList });
    },
  };
}
