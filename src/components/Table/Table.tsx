import { useState } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { EmptyList } from '@/components/EmptyList';
import { FlatListEx } from '@/components/List';
import { colors, shadow } from '@/components/tokens';
import { layOutColumns, type TableColumnConfig, type TableSort } from './columns';
import { TableBodyRow, type GetRowStyle } from './TableBodyRow';
import { TableHeaderRow } from './TableHeaderRow';

export interface TableProps<Row> {
  /** In the order to show: the table only reports the sort that the user asks for. */
  dataList?: readonly Row[] | null;
  columnConfigs: readonly TableColumnConfig<Row>[];
  sort?: TableSort;
  onSortChange?: (sort: TableSort) => void;
  isSuccess?: boolean;
  refreshing?: boolean;
  onRefresh?: () => unknown;
  style?: StyleProp<ViewStyle>;
  getRowStyle?: GetRowStyle<Row>;
}

/** Fills its place: narrow tables stretch, wide ones scroll sideways under a header that stays. */
export function Table<Row>({
  dataList,
  columnConfigs,
  sort,
  onSortChange,
  isSuccess,
  refreshing = false,
  onRefresh,
  style,
  getRowStyle,
}: TableProps<Row>) {
  const [tableWidth, setTableWidth] = useState(0);
  const columns = layOutColumns(columnConfigs, tableWidth);
  const columnsWidth = columns.reduce((sum, { width }) => sum + width, 0);

  return (
    <View style={[styles.card, shadow, style]}>
      <ScrollView
        horizontal
        persistentScrollbar
        onLayout={({ nativeEvent }) => setTableWidth(nativeEvent.layout.width)}
        style={styles.scroller}
      >
        <View
          role="table"
          style={{ width: tableWidth ? Math.max(tableWidth, columnsWidth) : '100%' }}
        >
          <TableHeaderRow columns={columns} sort={sort} onSortChange={onSortChange} />
          <FlatListEx
            data={dataList}
            isSuccess={isSuccess}
            ListEmptyComponent={<EmptyList isSuccess={isSuccess} width={tableWidth / 2} />}
            // A wide table would otherwise centre the picture out of sight.
            ListEmptyComponentStyle={{ width: tableWidth }}
            onRefresh={onRefresh}
            persistentScrollbar
            refreshing={refreshing}
            renderItem={({ item, index }) => (
              <TableBodyRow
                columns={columns}
                data={item}
                getRowStyle={getRowStyle}
                rowIndex={index}
              />
            )}
          />
        </View>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    flexShrink: 1,
    margin: 10,
    borderRadius: 10,
    backgroundColor: colors.background.primary,
  },
  scroller: { borderRadius: 10, overflow: 'hidden' },
});
