import { useState } from 'react';
import { buildTimeEntries, findBlock, isBlockComplete } from '../../batch';
import { WEEKS_AND_HOLIDAY } from '../../constants';
import { useTeacherShiftPreferenceContext } from '../../context';
import { useBatchSaveTime, useSaveOptions } from '../../mutations';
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
  const [edited, setEdited] = useState<ShiftPreferenceOption[]>();
  const blockOptionList = edited ?? teacherOptionList;

  function close() {
    handleBatchInputModalClose();
    setEdited(undefined);
  }
  const saveOptions = useSaveOptions();
  const saveTimes = useBatchSaveTime(close);
  // Holidays and days of leave that are still on their way would get the times of the others.
  const isReady = holidayMap && preferenceDetailList && !isLoading;

  return {
    shiftBatchInputModalVisible,
    blockOptionList,
    isFetching: isFetching && !edited,
    isSaving: saveTimes.isLoading,
    allDaysIsSelected: WEEKS_AND_HOLIDAY.every(({ id }) => findBlock(blockOptionList, id)),
    isDisabled: !isReady || !blockOptionList.every(isBlockComplete),
    setBlockOptionList: setEdited,
    handleClose() {
      if (!saveTimes.isLoading) close();
    },
    handleOk() {
      if (!isReady) return;
      saveOptions.mutate(blockOptionList);
      const month = { monthDate, holidayMap, preferenceDetailList };
      const detailList = buildTimeEntries({ ...month, blocks: blockOptionList });
      saveTimes.mutate({ ...yearMonth, detailList });
    },
  };
}
