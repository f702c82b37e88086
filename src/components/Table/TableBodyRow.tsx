import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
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
        <TableBodyCellContent config={config} data={data} rowIndex={rowIndex} />
      </View>
    ))}
  </View>
);

type TableBodyCellContentProps<Row> = Pick<TableBodyRowProps<Row>, 'data' | 'rowIndex'> & {
  config: TableColumnConfig<Row>;
};

function TableBodyCellContent<Row>({ config, ...row }: TableBodyCellContentProps<Row>) {
  const { value, bodyCellAlignH } = config;
  const style = bodyCellAlignH === 'center' ? styles.centredText : styles.text;
  return (
    <CellText style={style}>
      {typeof value === 'function' ? value({ ...row, style }) : value}
    </CellText>
  );
}

// Digits of one width stand below each other.
const text = {
  maxWidth: '100%',
  paddingVertical: 7,
  fontVariant: ['tabular-nums'],
} satisfies TextStyle;

const styles = StyleSheet.create({
  tinted: { backgroundColor: '#f7FCFF' },
  text: { ...text, paddingHorizontal: 10 },
  // Keeps its distance by itself, and narrow columns need the room.
  centredText: { ...text, paddingHorizontal: 1 },
});
