import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { getDateStrForUI } from '@/common/dates';
import { asChosen } from '@/components/asChosen';
import { Text } from '@/components/Text';
import { font } from '@/components/tokens';
import type { DayProps } from '../types';
import { asDay } from './dayKeys';
import { currentDate, getNumberColor } from './dayLook';

interface DayCellProps extends Pick<DayProps, 'dayInfo' | 'isSelected' | 'handlePressDay'> {
  handleLongPressDay?: DayProps['handleLongPressDay'];
  /** What the day holds, for those who hear it. */
  entries: readonly (string | null | undefined)[];
  /** Of the row with the day's number, which is blue today. */
  numberHeight: number;
  /** The entries, below the number. */
  children?: ReactNode;
}

/** The frame of a day whose entries can be read in the month itself. */
export function DayCell({
  dayInfo,
  isSelected,
  handlePressDay,
  handleLongPressDay,
  entries,
  numberHeight,
  children,
}: DayCellProps) {
  const { date, dateText, disabled, isToday } = dayInfo;
  return (
    <Pressable
      accessibilityLabel={[getDateStrForUI(date), ...entries.filter(Boolean)].join(' ')}
      accessibilityRole="button"
      {...asDay(date)}
      {...asChosen(isSelected)}
      {...(isToday && currentDate)}
      disabled={disabled}
      onLongPress={handleLongPressDay && (() => handleLongPressDay(date))}
      onPress={() => handlePressDay(date)}
      style={({ pressed }) => [styles.day, (isSelected || pressed) && styles.selected]}
    >
      <Text
        allowFontScaling={false}
        numberOfLines={1}
        style={[
          styles.number,
          { color: getNumberColor(dayInfo), lineHeight: numberHeight },
          isToday && styles.today,
        ]}
      >
        {dateText}
      </Text>
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  // Equally wide, whatever their entries are called.
  day: { flex: 1, minWidth: 0 },
  selected: { backgroundColor: 'rgba(204, 204, 204, 0.2)' },
  today: { backgroundColor: '#C9E3FF' },
  number: { fontSize: font.size.m, textAlign: 'center' },
});
