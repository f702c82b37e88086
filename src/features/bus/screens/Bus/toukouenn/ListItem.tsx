import { StyleSheet } from 'react-native';
import { KidAvatar } from '@/components/KidAvatar';
import { ListItem as Card } from '@/components/ListItem';
import { Text } from '@/components/Text';
import { colors } from '@/components/tokens';
import { isAndroid } from '@/core/appInfo';
import type { BusTag } from '@/core/records/leave';
import { getPunchTime, hasToukouenn } from '../../../toukouenn';
import type { ToukouennItem } from '../../../types';
import { Header } from './Header';
import { Right } from './Right';
import { Title } from './Title';

interface ListItemProps {
  item: ToukouennItem;
  /** Whether the kid is among those to be recorded. */
  checked: boolean;
  onPress: (kidId: number) => void;
  direction?: BusTag;
  /** The place of the row in the card of its section. */
  isFirst: boolean;
  isLast: boolean;
  isFetching: boolean;
}

export function ListItem({
  item,
  checked,
  onPress,
  direction,
  isFirst,
  isLast,
  isFetching,
}: ListItemProps) {
  const { kid } = item;
  const isDone = direction !== undefined && hasToukouenn(item, direction);
  const time = direction === undefined ? undefined : getPunchTime(item, direction);
  const isLocked = isFetching || direction === undefined || isDone || time !== undefined;
  return (
    <Card
      contentStyle={styles.content}
      disabled={isLocked}
      hasShadow={isAndroid}
      headerElement={isDone && <Header direction={direction} isFirst={isFirst} />}
      item={item}
      itemContainerStyle={styles.row}
      itemWrapperStyle={[
        styles.card,
        isFirst && styles.first,
        isLast ? styles.last : styles.lined,
        checked && styles.checked,
      ]}
      leftElement={<KidAvatar avatar={kid.avatar} gender={kid.gender} />}
      leftElementStyle="center"
      onPress={() => onPress(kid.id)}
      rightElement={
        <Right
          checked={checked}
          canSelect={!isFetching && !isDone && time === undefined}
          time={time}
        />
      }
      rightElementStyle={isDone && styles.belowBadge}
      subtitleElement={
        <Text numberOfLines={1} style={styles.reading}>
          {kid.furiGana || ' '}
        </Text>
      }
      titleElement={<Title item={item} />}
    />
  );
}

const styles = StyleSheet.create({
  card: {
    height: 64,
    marginBottom: 0,
    marginHorizontal: 16,
    paddingHorizontal: 12,
    paddingVertical: 0,
    borderRadius: 0,
    overflow: 'hidden',
  },
  first: { borderTopLeftRadius: 8, borderTopRightRadius: 8 },
  last: { borderBottomLeftRadius: 8, borderBottomRightRadius: 8 },
  lined: { borderBottomWidth: 1, borderBottomColor: colors.line.secondary },
  checked: { backgroundColor: colors.background.blueItem },
  row: { flex: 1 },
  content: { minWidth: 0 },
  belowBadge: { marginTop: 12 },
  reading: { color: colors.text.fourth },
});
