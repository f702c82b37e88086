import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { CellText } from './CellText';
import type { TableColumn, TableColumnConfig } from './columns';
import { rowStyle } from './rowStyle';

export type GetRowStyle<Row> = (row: { data: Row; rowIndex: number }) => StyleProp<ViewStyle>;

/** Tints every second row. */
export const tableEvenRowBackgroundFn: GetRowStyle<unknown> = ({ rowIndex }) =>
  rowIndex % 2 === 1 && styles.tinted;

interface TableBodyRowProps<Row> {
  columns: readonly TableColumn<Row>[];
  data: Row;
  rowIndex: number;
  getRowStyle?: GetRowStyle<Row>;
}

export const TableBodyRow = <Row,>({
  columns,
  data,
  rowIndex,
  getRowStyle,
}: TableBodyRowProps<Row>) => (
  <View role="row" style={[rowStyle, getRowStyle?.({ data, rowIndex })]}>
    {columns.map(({ config, bodyCellStyle }, index) => (
      <View key={index} role="cell" style={bodyCellStyle}>
        <TableBodyCellContent value={config.value} data={data} rowIndex={rowIndex} />
      </View>
    ))}
  </View>
);

type TableBodyCellContentProps<Row> = Pick<TableColumnConfig<Row>, 'value'> &
  Pick<TableBodyRowProps<Row>, 'data' | 'rowIndex'>;

const TableBodyCellContent = <Row,>({ value, ...row }: TableBodyCellContentProps<Row>) => (
  <CellText style={styles.text}>
    {typeof value === 'function' ? value({ ...row, style: styles.text }) : value}
  </CellText>
);

const styles = StyleSheet.create({
  tinted: { backgroundColor: '#f7FCFF' },
  text: { paddingHorizontal: 10, paddingVertical: 7 },
});
