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
import { isPreferenceSaved } from '../../rules';
import { useConfirmDelete } from '../../useTeacherPreferenceAlert';
import { TimeInputPicker } from '../TimeInputPicker';
import { DayFrame } from './DayFrame';
import { PanelTitle } from './PanelTitle';

const timeTitle = i18nKeys.TEACHER_PREFERENCE_TIME_TITLE;

/** When the teacher would like to work on the day. */
export function PreferenceTimePanel({ choice }: { choice: ReactNode }) {
  const { currentRecord, isOverDeadline, preferenceStatus, handleDayInputModalClose } =
    useTeacherShiftPreferenceContext();
  const { date, preferenceTime } = currentRecord;
  const [isEdit, setIsEdit] = useState(!isPreferenceSaved(currentRecord));
  const [isPicking, setIsPicking] = useState(false);
  const [{ startTime = '', endTime = '' }, setTimeRange] = useState({
    startTime: preferenceTime?.startTime,
    endTime: preferenceTime?.endTime,
  });
  const save = usePreferenceTimeUpsert(handleDayInputModalClose);
  const remove = usePreferenceTimeDelete(handleDayInputModalClose);
  const confirmDelete = useConfirmDelete();

  const isSaving = save.isLoading || remove.isLoading;
  const isOpen = !isOverDeadline && preferenceStatus !== TeacherShiftPreferenceStatus.Submitted;
  const isValid = startTime !== '' && endTime > startTime;
  return (
    <DayFrame
      actions={
        isOpen
          ? {
              isEdit,
              isBusy: isSaving,
              canSave: isValid,
              canEdit: isValid,
              onEdit: () => setIsEdit(true),
              onSave: () => save.mutate({ date, startTime, endTime }),
              onDelete: () => confirmDelete(() => remove.mutate(date)),
            }
          : undefined
      }
      choice={choice}
      isEdit={isEdit}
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
          onPress={() => setIsPicking(true)}
          startTime={startTime}
        />
      </View>
      <TimeRangePicker
        initialValue={startTime && endTime ? { startTime, endTime } : DEFAULT_SHIFT_TIME_RANGE}
        itemName={timeTitle}
        onCancel={() => setIsPicking(false)}
        onOk={(range) => {
          setIsPicking(false);
          setTimeRange(range);
        }}
        visible={isPicking}
      />
    </DayFrame>
  );
}

const styles = StyleSheet.create({ field: { padding: 12 } });
