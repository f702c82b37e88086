import type { ComponentProps, ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardList } from '@/components/List';
import { useIsWide } from '@/components/useIsWide';

interface DayListProps<Row> extends Pick<
  ComponentProps<typeof CardList>,
  'ListEmptyComponent' | 'onRefresh' | 'query'
> {
  rows?: readonly Row[];
  getKey: (row: Row, index: number) => string;
  renderRow: (row: Row) => ReactElement;
}

/** Cards below the headings of their days. Where there is room, two days stand beside each other. */
export function DayList<Row extends { isFirstItemOfGroup?: boolean }>({
  rows = [],
  getKey,
  renderRow,
  ...list
}: DayListProps<Row>) {
  const isWide = useIsWide();
  const days: { row: Row; key: string }[][] = [];
  rows.forEach((row, index) => {
    const card = { row, key: getKey(row, index) };
    const day = days.at(-1);
    // In a single column each card is a row of its own, and waits until it comes into sight.
    if (day && isWide && !row.isFirstItemOfGroup) day.push(card);
    else days.push([card]);
  });
  return (
    <CardList
      {...list}
      contentContainerStyle={styles.list}
      data={days}
      keyExtractor={([first]) => first?.key ?? ''}
      renderItem={({ item: day, index }) => {
        // Equally high, but beside a day of several cards a single one keeps its height.
        const beside = days[index % 2 === 0 ? index + 1 : index - 1];
        const isBesideOne = day.length === 1 && beside?.length === 1;
        return (
          <View style={[styles.day, isBesideOne && styles.grow]}>
            {day.map(({ row, key }) => (
              <View key={key} style={isBesideOne && styles.grow}>
                {renderRow(row)}
              </View>
            ))}
          </View>
        );
      }}
    />
  );
}

const styles = StyleSheet.create({
  list: { paddingTop: 5 },
  day: { gap: 12 },
  grow: { flexGrow: 1 },
});
