import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TimeRangePicker } from '@/components/pickers/TimeRangePicker';
import { i18nKeys } from '@/i18n';
import {
  DEFAULT_SHIFT_TIME_RANGE,
  PREFERENCE_TIME_COLOR,
  TeacherShiftPreferenceStatus,
} from '../../constants';
import { useTeacherShiftPreferenceContext } from '../../context';
import { usePreferenceTimeDelete, usePreferenceTimeUpsert } from '../../mutations';
import { useConfirmDelete } from '../../useTeacherPreferenceAlert';
import { TimeInputPicker } from '../TimeInputPicker';
import { DayFrame } from './DayFrame';
import { PanelTitle } from './PanelTitle';

const timeTitle = i18nKeys.TEACHER_PREFERENCE_TIME_TITLE;

/** When the teacher would like to work on the day. */
export function PreferenceTimePanel({ choice }: { choice: ReactNode }) {
  const {
    currentRecord: { date, preferenceTime },
    dayInput: { isEdit, timeRange = preferenceTime },
    changeDayInput,
    isOverDeadline,
    preferenceStatus,
    handleDayInputModalClose,
  } = useTeacherShiftPreferenceContext();
  const { startTime = '', endTime = '' } = timeRange ?? {};
  const [timeRangePickerVisible, setTimeRangePickerVisible] = useState(false);
  const { singleUpdateShiftTime, isSavingShiftTime } =
    usePreferenceTimeUpsert(handleDayInputModalClose);
  const { deletePreferenceTime, isDeletingPreferenceTime } =
    usePreferenceTimeDelete(handleDayInputModalClose);
  const confirmDelete = useConfirmDelete();

  const isSaving = isSavingShiftTime || isDeletingPreferenceTime;
  const isOpen = !isOverDeadline && preferenceStatus !== TeacherShiftPreferenceStatus.Submitted;
  const isValid = startTime !== '' && endTime > startTime;
  const actions = {
    isEdit,
    isBusy: isSaving,
    isValid,
    isEditDisabled: !isValid,
    handleChangeEditStatus: () => changeDayInput({ isEdit: true }),
    handleSave: () => singleUpdateShiftTime({ date, startTime, endTime }),
    handleDelete: () => confirmDelete(() => deletePreferenceTime(date)),
  };
  return (
    <DayFrame
      actions={isOpen ? actions : undefined}
      choice={choice}
      isSaving={isSaving}
      title={timeTitle}
    >
      <PanelTitle
        bgColor={PREFERENCE_TIME_COLOR.back}
        color={PREFERENCE_TIME_COLOR.fore}
        title={timeTitle}
      />
      <View style={styles.field}>
        <TimeInputPicker
          endTime={endTime}
          isEditable={isEdit && isOpen}
          onPress={() => setTimeRangePickerVisible(true)}
          startTime={startTime}
        />
      </View>
      <TimeRangePicker
        initialValue={startTime && endTime ? { startTime, endTime } : DEFAULT_SHIFT_TIME_RANGE}
        itemName={timeTitle}
        onCancel={() => setTimeRangePickerVisible(false)}
        onOk={(range) => {
          setTimeRangePickerVisible(false);
          changeDayInput({ timeRange: range });
        }}
        visible={timeRangePickerVisible}
      />
    </DayFrame>
  );
}

const styles = StyleSheet.create({ field: { padding: 12 } });
