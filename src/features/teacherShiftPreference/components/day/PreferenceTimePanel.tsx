import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TimeRangePicker } from '@/components/pickers/TimeRangePicker';
import { i18nKeys } from '@/i18n';
import { DEFAULT_SHIFT_TIME_RANGE, PREFERENCE_TIME_COLOR } from '../../constants';
import { TimeInputPicker } from '../TimeInputPicker';
import { DayFrame } from './DayFrame';
import { PanelTitle } from './PanelTitle';
import { usePreferenceTimeActionGroup } from './usePreferenceTimeActionGroup';

const timeTitle = i18nKeys.TEACHER_PREFERENCE_TIME_TITLE;

/** When the teacher would like to work on the day. */
export function PreferenceTimePanel({ choice }: { choice: ReactNode }) {
  const { startTime, endTime, changeTimeRange, isEditable, isSaving, actions } =
    usePreferenceTimeActionGroup();
  const [timeRangePickerVisible, changeTimeRangePickerVisible] = useState(false);
  return (
    <DayFrame actions={actions} choice={choice} isSaving={isSaving} title={timeTitle}>
      <PanelTitle
        bgColor={PREFERENCE_TIME_COLOR.back}
        color={PREFERENCE_TIME_COLOR.fore}
        title={timeTitle}
      />
      <View style={styles.field}>
        <TimeInputPicker
          endTime={endTime}
          isEditable={isEditable}
          onPress={() => changeTimeRangePickerVisible(true)}
          startTime={startTime}
        />
      </View>
      <TimeRangePicker
        initialValue={startTime && endTime ? { startTime, endTime } : DEFAULT_SHIFT_TIME_RANGE}
        itemName={timeTitle}
        onCancel={() => changeTimeRangePickerVisible(false)}
        onOk={(range) => {
          changeTimeRangePickerVisible(false);
          changeTimeRange(range);
        }}
        visible={timeRangePickerVisible}
      />
    </DayFrame>
  );
}

const styles = StyleSheet.create({ field: { padding: 12 } });
