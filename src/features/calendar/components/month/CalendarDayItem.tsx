import { StyleSheet, View, type TextStyle } from 'react-native';
import { Text } from '@/components/Text';
import { font } from '@/components/tokens';
import { isTablet } from '@/core/appInfo';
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
  const titleStyle = [styles.title, { lineHeight: height }];
  return (
    // What is pressed is the day below, also where the title of several days lies over others.
    <View style={styles.bars}>
      {slots.map((slot, index) => (
        <View key={index} style={[styles.slot, { height }, getBarStyle(slot)]}>
          {slot.itemType === 'holiday' && (
            <Text ellipsizeMode="clip" numberOfLines={1} style={[titleStyle, styles.holidayTitle]}>
              {slot.name}
            </Text>
          )}
          {slot.itemType === 'event' && !slot.isMulti && (
            <Text ellipsizeMode="clip" numberOfLines={1} style={titleStyle}>
              {slot.title}
            </Text>
          )}
        </View>
      ))}
      {slots.map(
        (slot, index) =>
          slot.itemType === 'event' &&
          slot.mergeDays && (
            <Text
              key={index}
              ellipsizeMode="clip"
              numberOfLines={1}
              style={[
                titleStyle,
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

function getBarStyle(slot: CalendarSlot) {
  if (slot.itemType === 'empty') return undefined;
  if (slot.itemType === 'holiday') return [styles.start, styles.end, styles.holiday];
  const isStart = slot.isMultiStart || !slot.isMulti;
  const isEnd = slot.isMultiEnd || !slot.isMulti;
  return [styles.event, isStart && styles.start, isEnd && styles.end];
}

/** On the smallest phones as well, titles must be read at a glance. */
const TITLE_SIZE = isTablet ? font.size.s : Math.max(font.size.xxs, 10);

/** The browser's form of `ellipsizeMode`. */
const clipped: TextStyle & { textOverflow: 'clip' } = { textOverflow: 'clip' };

const styles = StyleSheet.create({
  bars: { pointerEvents: 'none' },
  slot: { marginTop: BAR_GAP },
  start: { marginLeft: 1, borderTopLeftRadius: 3, borderBottomLeftRadius: 3 },
  end: { marginRight: 1, borderTopRightRadius: 3, borderBottomRightRadius: 3 },
  event: { backgroundColor: CALENDAR_COLOR.event.back },
  holiday: { backgroundColor: CALENDAR_COLOR.holiday.back },
  title: {
    ...clipped,
    color: CALENDAR_COLOR.event.fore,
    fontSize: TITLE_SIZE,
    textAlign: 'center',
  },
  holidayTitle: { color: CALENDAR_COLOR.holiday.fore },
  wideTitle: { position: 'absolute', maxWidth: 'none', paddingHorizontal: 1 },
});
