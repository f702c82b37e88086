import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { keyExtractor, List } from '@/components/List';
import { Text } from '@/components/Text';
import { colors, column, font } from '@/components/tokens';
import type { BusTag } from '@/core/records/leave';
import type { ToukouennSection } from '../../../toukouenn';
import { ListItem } from './ListItem';

interface ToukouennListProps {
  sections: readonly ToukouennSection[];
  direction?: BusTag;
  selection: readonly number[];
  isFetching: boolean;
  onPress: (kidId: number) => void;
  onRefresh: () => void;
  /** Stands in place of the rows. */
  empty: ReactElement;
}

/** One list out of the titles and their rows. */
const toRows = ({ title, data }: ToukouennSection) => [
  title,
  ...data.map((item, index) => ({
    item,
    index,
    isFirst: index === 0,
    isLast: index === data.length - 1,
  })),
];

export const ToukouennList = ({
  sections,
  direction,
  selection,
  isFetching,
  onPress,
  onRefresh,
  empty,
}: ToukouennListProps) => (
  <List
    contentContainerStyle={styles.list}
    data={sections.flatMap(toRows)}
    getItemType={(row) => typeof row}
    keyExtractor={(row) =>
      typeof row === 'string' ? row : keyExtractor(row.index, row.item.kid.id)
    }
    ListEmptyComponent={empty}
    onRefresh={onRefresh}
    refreshing={false}
    renderItem={({ item: row }) =>
      typeof row === 'string' ? (
        <Header title={row} />
      ) : (
        <ListItem
          checked={selection.includes(row.item.kid.id)}
          direction={direction}
          isFetching={isFetching}
          isFirst={row.isFirst}
          isLast={row.isLast}
          item={row.item}
          onPress={onPress}
        />
      )
    }
  />
);

const Header = ({ title }: { title: string }) => (
  <Text accessibilityRole="header" style={styles.header}>
    {title}
  </Text>
);

const styles = StyleSheet.create({
  list: { ...column.page, paddingBottom: 16 },
  header: {
    paddingTop: 16,
    paddingBottom: 6,
    paddingHorizontal: 20,
    color: colors.text.secondary,
    fontSize: font.size.s,
  },
});
