import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DatePicker } from '@/components/pickers/DatePicker';
import type { CalendarMode, CustomHeaderProps } from '../types';
import { MonthHeader } from './MonthHeader';
import type { TitleProps } from './types';
import { WeekHeader } from './WeekHeader';

interface HeaderProps extends Omit<TitleProps, 'openDateTimePicker'> {
  mode: CalendarMode;
  selectedDate: Date;
  minDate?: Date;
  maxDate?: Date;
  width: number;
  handleSelectDate: (date: Date) => void;
  renderHeader?: (props: CustomHeaderProps) => ReactNode;
}

export function Header({
  mode,
  selectedDate,
  minDate,
  maxDate,
  width,
  handleSelectDate,
  renderHeader: CustomHeader,
  ...props
}: HeaderProps) {
  const [isPicking, setIsPicking] = useState(false);
  const openDateTimePicker = () => setIsPicking(true);
  const { currentDate, handlePressPrev, handlePressNext } = props;
  return (
    <>
      <DatePicker
        initValue={selectedDate}
        maximumDate={maxDate}
        minimumDate={minDate}
        mode="date"
        onCancel={() => setIsPicking(false)}
        onOk={(date) => {
          setIsPicking(false);
          handleSelectDate(date);
        }}
        show={isPicking}
      />
      {CustomHeader ? (
        <CustomHeader
          {...{ mode, currentDate, handlePressPrev, handlePressNext, openDateTimePicker }}
        />
      ) : (
        <View style={[styles.header, mode === 'week' && styles.overWeek]}>
          {mode === 'month' ? (
            <MonthHeader {...props} openDateTimePicker={openDateTimePicker} />
          ) : (
            <WeekHeader {...props} openDateTimePicker={openDateTimePicker} width={width} />
          )}
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  header: { width: '100%' },
  /** Parts of it lie over the list that follows. */
  overWeek: { zIndex: 1 },
});
