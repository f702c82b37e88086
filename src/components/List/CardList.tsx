import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { chunk } from '@/common/collections';
import { InCardList } from '@/components/ListItem';
import { useColumnWidth } from '@/components/SideBySide';
import { column } from '@/components/tokens';
import { useIsWide } from '@/components/useIsWide';
import { List, type ListHandle, type ListProps } from './List';

/** An index means a row of cards. */
export type CardListHandle = Pick<ListHandle<unknown>, 'scrollToIndex' | 'scrollToOffset'>;

interface CardListProps<Item> extends Pick<
  ListProps<Item>,
  | 'contentContainerStyle'
  | 'data'
  | 'ListEmptyComponent'
  | 'ListHeaderComponent'
  | 'ListHeaderComponentStyle'
  | 'onEndReachedThreshold'
  | 'onRefresh'
  | 'query'
  | 'refreshing'
> {
  ref?: Ref<CardListHandle>;
  keyExtractor: (item: Item, index: number) => string;
  renderItem: (info: { item: Item; index: number }) => React.ReactNode;
}

/** A list of cards: two beside each other where there is room. */
export function CardList<Item>({
  ref,
  data,
  keyExtractor,
  renderItem,
  ...props
}: CardListProps<Item>) {
  const isBeside = useColumnWidth() !== undefined;
  const columns = useIsWide() && !isBeside ? 2 : 1;
  // Rows of our own, since the columns of the library keep old heights when cards are added.
  const rows = chunk(
    (data ?? []).map((item, index) => ({ item, index })),
    columns,
  );
  return (
    <List
      {...props}
      ref={ref as Ref<ListHandle<(typeof rows)[number]>>}
      data={rows}
      keyExtractor={(row) => row.map(({ item, index }) => keyExtractor(item, index)).join(' ')}
      renderItem={({ item: row }) => (
        <View style={[styles.row, columns === 1 && column.page]}>
          {row.map((card) => (
            <View key={keyExtractor(card.item, card.index)} style={styles.card}>
              <InCardList value>{renderItem(card)}</InCardList>
            </View>
          ))}
          {row.length < columns && <View style={styles.card} />}
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, paddingHorizontal: 16, paddingBottom: 12 },
  card: { flex: 1 },
});
