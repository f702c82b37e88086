import { memo } from 'react';
import type { CalendarSlot } from '../../packDays';
import { EventListItem, type EventListItemProps } from './EventListItem';

interface CalendarSwiperDayItemProps extends Pick<EventListItemProps, 'onPress'> {
  item: CalendarSlot;
}

export const RawCalendarSwiperDayItem = ({ item, onPress }: CalendarSwiperDayItemProps) =>
  item.itemType === 'event' && <EventListItem item={item} onPress={onPress} />;

/** Memoised by hand, since a loop draws the rows. */
export const CalendarSwiperDayItem = memo(RawCalendarSwiperDayItem);
