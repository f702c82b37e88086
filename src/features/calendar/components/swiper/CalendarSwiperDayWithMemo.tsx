import { memo } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { dateFormat, getWeek } from '@/common/dates';
import { EmptyListLegacy } from '@/components/EmptyList';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { i18nKeys, useTranslate } from '@/i18n';
import {
  type CalendarDaySlots,
  type CalendarSlot,
  isBaseTypeFilter,
  isHolidayTypeFilter,
} from '../../packDays';
import { EventListItem, type EventListItemProps } from './EventListItem';

interface CalendarSwiperDayItemProps extends Pick<EventListItemProps, 'onPress'> {
  item: CalendarSlot;
}

const RawCalendarSwiperDayItem = ({ item, onPress }: CalendarSwiperDayItemProps) =>
  item.itemType === 'event' && <EventListItem item={item} onPress={onPress} />;

/** Memoised by hand, since a loop draws the rows. */
const CalendarSwiperDayItem = memo(RawCalendarSwiperDayItem);

interface CalendarSwiperDayProps extends Pick<EventListItemProps, 'onPress'> {
  overlayItem: CalendarDaySlots;
  isLoading: boolean;
  onClose: () => void;
}

/** The card of a day. Memoised by hand, since a loop draws the cards. */
export const CalendarSwiperDayWithMemo = memo(function CalendarSwiperDay({
  overlayItem: { date, data },
  isLoading,
  onPress,
  onClose,
}: CalendarSwiperDayProps) {
  const translate = useTranslate();
  const midnight = `${date}T00:00`;
  const dayText = dateFormat(midnight, translate(i18nKeys.QK_CULTURE_DATE_FORMAT_Y_M_D));
  const holidays = data.filter(isHolidayTypeFilter).map(({ name }) => name);
  const events = data.filter(isBaseTypeFilter);
  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <View style={styles.headerRow}>
          <Text accessibilityRole="header" style={styles.date}>
            {`${dayText}  ${translate(getWeek(midnight)?.nameKey)}`}
          </Text>
          <Icon
            accessibilityLabel={translate(i18nKeys.QK_CLOSE)}
            color="white"
            name="refuse"
            onPress={onClose}
            size={21}
          />
        </View>
        {holidays.length > 0 && (
          <Text numberOfLines={1} style={styles.holidays}>
            {holidays.join('、')}
          </Text>
        )}
      </View>
      <ScrollView>
        {events.length === 0 && <EmptyListLegacy isLoading={isLoading} />}
        {events.map((item, index) => (
          <CalendarSwiperDayItem key={index} item={item} onPress={onPress} />
        ))}
      </ScrollView>
    </View>
  );
});
CalendarSwiperDayWithMemo.displayName = 'CalendarSwiperDayWithMemo';

const styles = StyleSheet.create({
  card: {
    flex: 1,
    marginHorizontal: 4,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: colors.background.primary,
  },
  header: { padding: 14, backgroundColor: colors.ui.primary },
  headerRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  date: { color: 'white', fontSize: font.size.l },
  holidays: { marginTop: 6, color: 'white', fontSize: font.size.m },
});
