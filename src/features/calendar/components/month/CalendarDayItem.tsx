import { StyleSheet, View } from 'react-native';
import { clippedTitle } from '@/components/calendar';
import { Text, type TextProps } from '@/components/Text';
import { font } from '@/components/tokens';
import { CALENDAR_COLOR } from '../../calendarColor';
import type { CalendarSlot } from '../../packDays';
import { BAR_GAP } from './cellLayout';

interface CalendarDayItemProps {
  slots: CalendarSlot[];
  bodyHeight: number;
  shownCount: number;
}

/** The bars of one day. */
export function CalendarDayItem({ slots, bodyHeight, shownCount }: CalendarDayItemProps) {
  if (slots.length === 0) return null;
  const height = Math.floor(bodyHeight / shownCount) - BAR_GAP;
  const line = [styles.title, { height, lineHeight: height }];
  return (
    // What is pressed is the day below, also where the title of several days lies over others.
    <View style={styles.bars}>
      {slots.map((slot, index) => (
        <Text key={index} {...fixedLine} style={[line, styles.bar, getBarStyle(slot)]}>
          {getTitle(slot)}
        </Text>
      ))}
      {slots.map(
        (slot, index) =>
          slot.itemType === 'event' &&
          slot.mergeDays && (
            <Text
              key={index}
              {...fixedLine}
              style={[
                line,
                styles.wideTitle,
                {
                  top: index * (height + BAR_GAP) + BAR_GAP,
                  left: `${(1 - slot.mergeDays) * 100}%`,
                  width: `${slot.mergeDays * 100}%`,
                },
              ]}
            >
              {slot.title}
            </Text>
          ),
      )}
    </View>
  );
}

/** What stands in the bar itself; the title of several days lies over all their bars. */
function getTitle(slot: CalendarSlot) {
  if (slot.itemType === 'holiday') return slot.name;
  return slot.itemType === 'event' && !slot.isMulti ? slot.title : '';
}

function getBarStyle(slot: CalendarSlot) {
  if (slot.itemType === 'empty') return undefined;
  if (slot.itemType === 'holiday') return [styles.holiday, styles.start, styles.end];
  const isStart = slot.isMultiStart || !slot.isMulti;
  const isEnd = slot.isMultiEnd || !slot.isMulti;
  return [styles.event, isStart && styles.start, isEnd && styles.end];
}

/** A phone's larger letters would be cut off by the bar; the day's card shows them. */
const fixedLine: TextProps = { allowFontScaling: false, ellipsizeMode: 'clip', numberOfLines: 1 };

const styles = StyleSheet.create({
  bars: { pointerEvents: 'none' },
  bar: { marginTop: BAR_GAP },
  start: { marginLeft: 1, borderTopLeftRadius: 3, borderBottomLeftRadius: 3 },
  end: { marginRight: 1, borderTopRightRadius: 3, borderBottomRightRadius: 3 },
  event: { backgroundColor: CALENDAR_COLOR.event.back },
  holiday: {
    color: CALENDAR_COLOR.holiday.fore,
    backgroundColor: CALENDAR_COLOR.holiday.back,
  },
  title: {
    ...clippedTitle,
    color: CALENDAR_COLOR.event.fore,
    fontSize: font.size.xxs,
    textAlign: 'center',
  },
  wideTitle: { position: 'absolute', maxWidth: 'none', paddingHorizontal: 1 },
});
