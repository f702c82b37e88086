import { useState } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { DateTimeCompareAccurate } from '@/common/constant/time';
import {
  addMonth,
  addTime,
  dateFormat,
  datetimeCompare,
  getDateStrForUI,
  getWeek,
} from '@/common/dates';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { i18nKeys, useTranslate } from '@/i18n';
import { DatePicker } from '../DatePicker';
import { StepButton } from '../StepButton';

type Mode = 'day' | 'month';

export interface PrevNextDateProps {
  mode?: Mode;
  /** The caller's. */
  selectedDate: Date;
  /** Called with the date of a step, which in month mode is the first of the month, or with a picked day. */
  onDateChange: (date: Date) => void;
  formatter?: (date: Date, mode: Mode) => string;
  minDate?: Date;
  maxDate?: Date;
  containerStyle?: StyleProp<ViewStyle>;
}

const accuracies = { day: DateTimeCompareAccurate.Day, month: DateTimeCompareAccurate.Month };

/** A bar with a day or a month that steps back and forward and leads to any other date. */
export function PrevNextDate({
  mode = 'day',
  selectedDate,
  onDateChange,
  formatter,
  minDate,
  maxDate,
  containerStyle,
}: PrevNextDateProps) {
  const translate = useTranslate();
  const [isPicking, setIsPicking] = useState(false);

  const describe = (date: Date) => {
    if (formatter) return formatter(date, mode);
    return mode === 'day'
      ? `${getDateStrForUI(date)}（${getWeek(date)?.nameAlias}）`
      : dateFormat(date, translate(i18nKeys.QK_CULTURE_DATE_FORMAT_Y_M));
  };
  const step = mode === 'day' ? addTime : addMonth;
  const [prev, next] = [step(selectedDate, -1), step(selectedDate, 1)];
  const button = { color: colors.icon.secondary, size: { width: 40, height: 40 } };

  return (
    <View style={[styles.bar, containerStyle]}>
      <StepButton
        {...button}
        direction="prev"
        disabled={minDate && datetimeCompare(prev, minDate, accuracies[mode]) < 0}
        label={describe(prev)}
        onPress={() => onDateChange(prev)}
      />
      <Pressable
        accessibilityRole="button"
        hitSlop={10}
        onPress={() => setIsPicking(true)}
        style={({ pressed }) => pressed && styles.pressed}
      >
        <Text style={styles.title}>{describe(selectedDate)}</Text>
      </Pressable>
      <StepButton
        {...button}
        direction="next"
        disabled={maxDate && datetimeCompare(next, maxDate, accuracies[mode]) > 0}
        label={describe(next)}
        onPress={() => onDateChange(next)}
      />
      <DatePicker
        initValue={selectedDate}
        maximumDate={maxDate}
        minimumDate={minDate}
        mode="date"
        onCancel={() => setIsPicking(false)}
        onOk={(date) => {
          setIsPicking(false);
          onDateChange(date);
        }}
        show={isPicking}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: '100%',
    height: 40,
    backgroundColor: colors.background.primary,
  },
  pressed: { opacity: 0.6 },
  title: { fontSize: font.size.l },
});
