import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { List, type ListQuery } from '@/components/List';
import { column } from '@/components/tokens';
import type { ContactBookListRow } from '../../types';

interface DayListProps<Row> {
  rows: Row[];
  query: ListQuery;
  renderItem: (row: Row) => ReactElement;
}

export const DayList = <Row extends ContactBookListRow>({
  rows,
  query,
  renderItem,
}: DayListProps<Row>) => (
  <View style={[column.page, styles.list]}>
    <List
      contentContainerStyle={styles.content}
      data={rows}
      ItemSeparatorComponent={Gap}
      keyExtractor={({ kid }) => String(kid.id)}
      query={query}
      renderItem={({ item }) => renderItem(item)}
    />
  </View>
);

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { padding: 16 },
  gap: { height: 12 },
});
