/*
 * Shows the rows of a day as cards, leaving the look of a card to the tab that calls it.
 */
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { CardList, type ListQuery } from '@/components/List';
import type { ContactBookListRow } from '../../types';

interface DayListProps<Row> {
  rows: Row[];
  query: ListQuery;
  renderItem: (row: Row) => ReactElement;
}

/**
 * Rows are keyed by the kid's id, so a kid may appear only once in the list.
 */
export const DayList = <Row extends ContactBookListRow>({
  rows,
  query,
  renderItem,
}: DayListProps<Row>) => (
  <CardList
    contentContainerStyle={styles.content}
    data={rows}
    keyExtractor={({ kid }) => String(kid.id)}
    query={query}
    renderItem={({ item }) => renderItem(item)}
  />
);

const styles = StyleSheet.create({ content: { paddingTop: 16, paddingBottom: 4 } });
