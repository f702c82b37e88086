import { StyleSheet, View } from 'react-native';
import { addTime, getDateStrForUI } from '@/common/dates';
import { StepButton } from '@/components/pickers/StepButton';
import { font } from '@/components/tokens';
import { STEP_WIDTH } from '../sizes';
import { Title } from './Title';
import type { TitleProps } from './types';
import { WeekdayNames } from './WeekdayNames';

const TITLE_HEIGHT = 50;
const buttonSize = { width: STEP_WIDTH, height: 70 };

export function WeekHeader({
  currentDate,
  headerLabelFormatter,
  headerStyle,
  color,
  handlePressPrev,
  handlePressNext,
  openDateTimePicker,
  showLeftBtn,
  showRightBtn,
  width,
}: TitleProps & { width: number }) {
  return (
    <>
      <View style={[styles.titleRow, headerStyle]}>
        <Title
          {...{ currentDate, headerLabelFormatter, openDateTimePicker }}
          fontSize={font.size.l}
        />
      </View>
      <View style={styles.weekdayRow}>
        <View style={[styles.weekdays, { width: width - 2 * STEP_WIDTH }]}>
          <WeekdayNames color={color} />
        </View>
      </View>
      <View style={[styles.step, styles.prev]}>
        <StepButton
          direction="prev"
          isShown={showLeftBtn}
          label={getDateStrForUI(addTime(currentDate, -7))}
          onPress={handlePressPrev}
          size={buttonSize}
        />
      </View>
      <View style={[styles.step, styles.next]}>
        <StepButton
          direction="next"
          isShown={showRightBtn}
          label={getDateStrForUI(addTime(currentDate, 7))}
          onPress={handlePressNext}
          size={buttonSize}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  titleRow: { width: '100%', height: TITLE_HEIGHT, alignItems: 'center', backgroundColor: '#FFF' },
  weekdayRow: {
    position: 'absolute',
    top: TITLE_HEIGHT,
    width: '100%',
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#FFF',
  },
  weekdays: { flexDirection: 'row' },
  step: { position: 'absolute', top: TITLE_HEIGHT, backgroundColor: '#FFF' },
  prev: { left: 0 },
  next: { right: 0 },
});
