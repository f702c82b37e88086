import { StyleSheet, View } from 'react-native';
import { addMonth, dateFormat } from '@/common/dates';
import { StepButton } from '@/components/pickers/StepButton';
import { useTranslate } from '@/i18n';
import { monthHeaderSize as size } from '../sizes';
import { Title } from './Title';
import type { TitleProps } from './types';
import { WeekdayNames } from './WeekdayNames';

const buttonSize = { width: size.step, height: size.titleRow };

export function MonthHeader({
  currentDate,
  headerLabelFormatter,
  headerStyle,
  color,
  handlePressPrev,
  handlePressNext,
  openDateTimePicker,
  showLeftBtn,
  showRightBtn,
}: TitleProps) {
  const translate = useTranslate();
  const describeMonth = (distance: number) =>
    dateFormat(addMonth(currentDate, distance), translate(headerLabelFormatter));
  return (
    <>
      <View style={[styles.row, styles.titleRow, headerStyle]}>
        <StepButton
          direction="prev"
          isShown={showLeftBtn}
          label={describeMonth(-1)}
          onPress={handlePressPrev}
          size={buttonSize}
        />
        <Title
          {...{ currentDate, headerLabelFormatter, openDateTimePicker }}
          fontSize={size.title}
        />
        <StepButton
          direction="next"
          isShown={showRightBtn}
          label={describeMonth(1)}
          onPress={handlePressNext}
          size={buttonSize}
        />
      </View>
      <View style={[styles.row, styles.weekdayRow]}>
        <WeekdayNames color={color} fontSize={size.weekday} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', width: '100%', backgroundColor: '#FFF' },
  titleRow: { height: size.titleRow, justifyContent: 'space-evenly' },
  weekdayRow: { height: size.weekdayRow },
});
