import { StyleSheet } from 'react-native';
import { ListItem, type ListItemProps } from '@/components/ListItem';
import { colors } from '@/components/tokens';

/** A row with a rule below it, in place of a card. */
export const CalendarListItem = <Item,>(props: ListItemProps<Item>) => (
  <ListItem
    hasShadow={false}
    itemWrapperStyle={styles.item}
    leftElementStyle="stretch"
    {...props}
  />
);

const styles = StyleSheet.create({
  item: {
    marginBottom: 0,
    borderBottomWidth: 1,
    borderBottomColor: colors.line.secondary,
    borderRadius: 0,
  },
});
