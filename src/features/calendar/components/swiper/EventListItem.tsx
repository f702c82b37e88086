import { Image, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { ListItem, type ListItemProps } from '@/components/ListItem';
import { LabelledText, Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { i18nKeys } from '@/i18n';
import { CALENDAR_COLOR } from '../../calendarColor';
import type { EventDayItem } from '../../eventDays';
import { formatRange } from '../../formatTimes';

/** A row with a rule below it, in place of a card. */
const CalendarListItem = <Item,>(props: ListItemProps<Item>) => (
  <ListItem hasShadow={false} itemWrapperStyle={styles.row} leftElementStyle="stretch" {...props} />
);

export interface EventListItemProps {
  item: EventDayItem;
  onPress: (item: EventDayItem) => void;
}

export const EventListItem = ({ item, onPress }: EventListItemProps) => (
  <CalendarListItem
    headerElement={item.attachments?.length ? <HeaderElement /> : null}
    item={item}
    leftElement={<LeftElement />}
    onPress={onPress}
    subtitleElement={<SubtitleElement {...item} />}
    titleElement={<TitleElement {...item} />}
  />
);

const HeaderElement = () => (
  <Icon
    color={colors.icon.attachment}
    name="zp-paper-clip"
    size={16}
    style={styles.attachmentMark}
  />
);

const LeftElement = () => (
  <View style={styles.left}>
    <View style={styles.bar} />
    <Image aria-hidden source={require('~assets/img/calendar/event.png')} style={styles.picture} />
  </View>
);

const TitleElement = (event: EventDayItem) => (
  <>
    <Text style={styles.range}>{formatRange(event, 'MM/dd')}</Text>
    <Text numberOfLines={1} variant="title" style={styles.title}>
      {event.title}
    </Text>
  </>
);

const SubtitleElement = ({ receiveName }: EventDayItem) => (
  <LabelledText
    label={i18nKeys.CALENDAR_TITLE_TO}
    numberOfLines={3}
    style={styles.receivers}
    value={receiveName}
  />
);

const styles = StyleSheet.create({
  row: {
    marginBottom: 0,
    borderBottomWidth: 1,
    borderBottomColor: colors.line.secondary,
    borderRadius: 0,
  },
  attachmentMark: { position: 'absolute', top: 10, right: 17 },
  left: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  bar: {
    alignSelf: 'stretch',
    width: 5,
    marginRight: 10,
    borderRadius: 5,
    backgroundColor: CALENDAR_COLOR.event.back,
  },
  picture: { width: 30, height: 30 },
  range: { paddingRight: 24, color: colors.text.secondary, fontSize: font.size.s },
  title: { marginTop: 2 },
  receivers: { color: colors.text.secondary, fontSize: font.size.xs },
});
