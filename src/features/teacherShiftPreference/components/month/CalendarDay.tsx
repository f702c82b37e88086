import { createContext, memo, use } from 'react';
import { StyleSheet, View } from 'react-native';
import { getDateStr } from '@/common/dates';
import { DayCell, type DayInfo, type DayProps } from '@/components/calendar';
import { Text } from '@/components/Text';
import { font } from '@/components/tokens';
import { i18nKeys, useTranslate } from '@/i18n';
import type { PreferenceCalendarItem } from '../../calendarItems';
import { CalendarDayItem, TimeBox } from './CalendarDayItem';

export const getMonthName = (date: Date) => getDateStr(date).slice(0, 7);

/** The month whose wishes are there. Of other days nobody knows whether they hold any. */
export const KnownMonthContext = createContext<string | undefined>(undefined);

const noItems: PreferenceCalendarItem[] = [];

const isWorkday = ({ isSunday, isSaturday, isHoliday, isEnrollDay }: DayInfo) =>
  !isSunday && !isHoliday && (!isSaturday || isEnrollDay);

function describe(item: PreferenceCalendarItem) {
  return item.type === 'time' ? `${item.startTime ?? ''} ~ ${item.endTime ?? ''}` : item.title;
}

/** Memoised by hand, since a loop draws the days. */
export const CalendarDay = memo(function CalendarDay(props: DayProps<PreferenceCalendarItem[]>) {
  const { dayInfo, layoutHeight = 0 } = props;
  const { date, isCurrentMonth, data: items = noItems } = dayInfo;
  const translate = useTranslate();
  const isKnown = use(KnownMonthContext) === getMonthName(date);
  const isWished = items.some(({ type }) => type !== 'holiday');
  const hasHoliday = items.some(({ type }) => type === 'holiday');
  const none =
    isKnown && isCurrentMonth && !isWished && isWorkday(dayInfo)
      ? [i18nKeys.TEACHER_PREFERENCE_NONE_PART_1, i18nKeys.TEACHER_PREFERENCE_NONE_PART_2]
      : [];
  return (
    <DayCell
      {...props}
      entries={[...items.map(describe), none.map((key) => translate(key)).join('')]}
      // A quarter of a week.
      numberHeight={Math.floor(layoutHeight / 24)}
    >
      {items.map((item) =>
        item.type === 'time' ? (
          <TimeBox key={item.type} isLow={hasHoliday} {...item} />
        ) : (
          <CalendarDayItem key={item.type} item={item} />
        ),
      )}
      {none.length > 0 && (
        <View style={styles.none}>
          {none.map((key) => (
            <Text key={key} style={styles.noneText}>
              {key}
            </Text>
          ))}
        </View>
      )}
    </DayCell>
  );
});
CalendarDay.displayName = 'CalendarDay';

const styles = StyleSheet.create({
  none: {
    flex: 1,
    justifyContent: 'center',
    margin: 1,
    borderRadius: 4,
    backgroundColor: '#F9F9F9',
  },
  noneText: { color: '#ccc', fontSize: font.size.xxs, textAlign: 'center' },
});
