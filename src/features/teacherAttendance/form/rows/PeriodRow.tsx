import { StyleSheet, View } from 'react-native';
import { TeacherLeavePeriod } from '@/common/constant';
import { Text } from '@/components/Text';
import { i18nKeys, useTranslate } from '@/i18n';
import { PickRow, ValuePicker } from './PickRow';
import { Row, styles as rowStyles } from './Row';
import { TimePicker } from './TimeRow';

interface PeriodRowProps {
  required?: boolean;
  periods: readonly TeacherLeavePeriod[];
  period: TeacherLeavePeriod | undefined;
  onPeriodChange: (period: TeacherLeavePeriod) => void;
  /** "HH:mm", or nothing. */
  timeStart: string;
  onTimeStartChange: (time: string) => void;
  timeHoursOptions: readonly number[];
  timeHours: number | undefined;
  onTimeHoursChange: (hours: number) => void;
}

/** Which part of the day a leave takes; one by the hour also says from when, and how long. */
export function PeriodRow({
  required,
  periods,
  period,
  onPeriodChange,
  timeStart,
  onTimeStartChange,
  timeHoursOptions,
  timeHours,
  onTimeHoursChange,
}: PeriodRowProps) {
  const translate = useTranslate();
  const unit = translate(i18nKeys.TEACHER_ATTENDANCE_TIME_UNIT);
  return (
    <>
      <PickRow
        label={i18nKeys.TEACHER_ATTENDANCE_LEAVE_PERIOD}
        onValueChange={onPeriodChange}
        options={periods.map((value) => ({
          value,
          label: TeacherLeavePeriod.getDescription(value),
        }))}
        required={required}
        value={period}
      />
      {period === TeacherLeavePeriod.TimeUnit && (
        <Row containerStyle={rowStyles.indent}>
          <TimePicker
            label={TeacherLeavePeriod.getDescription(period)}
            onValueChange={onTimeStartChange}
            value={timeStart}
          />
          <Text>{i18nKeys.TEACHER_ATTENDANCE_TIME_START_SUFFIX}</Text>
          <View style={styles.hours}>
            <ValuePicker
              label=""
              onValueChange={onTimeHoursChange}
              options={timeHoursOptions.map((value) => ({ value, label: `${value} ${unit}` }))}
              value={timeHours}
            />
          </View>
        </Row>
      )}
    </>
  );
}

const styles = StyleSheet.create({ hours: { width: 80, alignItems: 'flex-end' } });
