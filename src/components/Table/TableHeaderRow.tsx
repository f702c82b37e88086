import { Pressable, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { colors, font } from '@/components/tokens';
import type { WebProps } from '@/components/webStyle';
import { i18nKeys, useTranslate } from '@/i18n';
import { CellText } from './CellText';
import type { TableColumn, TableColumnConfig, TableSort } from './columns';
import { rowStyle } from './rowStyle';

interface TableHeaderRowProps<Row> {
  columns: readonly TableColumn<Row>[];
  sort?: TableSort;
  onSortChange?: (sort: TableSort) => void;
}

export const TableHeaderRow = <Row,>({ columns, sort, onSortChange }: TableHeaderRowProps<Row>) => (
  <View role="row" style={[rowStyle, styles.row]}>
    {columns.map(({ config, headerCellStyle }, index) => {
      const { sortProperty: property, title } = config;
      const { width, flexGrow, flexShrink, ...cellStyle } = headerCellStyle;
      const content = (
        <View style={[styles.content, config.headerCellAlignH === 'center' && styles.centred]}>
          <TableHeaderCellContent title={title} />
          {sort && sort.property === property && <TableSortFlag value={sort.value} />}
        </View>
      );
      if (!property) {
        return (
          <View key={index} role="columnheader" style={headerCellStyle}>
            {content}
          </View>
        );
      }
      const order = sort?.property === property ? sort.value : undefined;
      const state: WebProps = { 'aria-sort': order && `${order}ending` };
      return (
        <View key={index} role="columnheader" style={{ width, flexGrow, flexShrink }} {...state}>
          <Pressable
            accessibilityRole="button"
            onPress={() => onSortChange?.({ property, value: order === 'asc' ? 'desc' : 'asc' })}
            style={({ pressed }) => [styles.button, cellStyle, pressed && styles.pressed]}
          >
            {content}
          </Pressable>
        </View>
      );
    })}
  </View>
);

const TableHeaderCellContent = <Row,>({ title }: Pick<TableColumnConfig<Row>, 'title'>) => (
  <CellText style={styles.title}>
    {typeof title === 'function' ? title({ style: styles.title }) : title}
  </CellText>
);

function TableSortFlag({ value }: Pick<TableSort, 'value'>) {
  const translate = useTranslate();
  const isAscending = value === 'asc';
  return (
    <Icon
      accessibilityLabel={translate(isAscending ? i18nKeys.QK_ASCENDING : i18nKeys.QK_DESCENDING)}
      color={colors.text.primaryBlue}
      name={isAscending ? 'zt-ascent' : 'zt-fall'}
      size={font.size.l}
      style={styles.flag}
    />
  );
}

const styles = StyleSheet.create({
  row: { backgroundColor: colors.background.blueItem },
  button: { flex: 1 },
  pressed: { opacity: 0.5 },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    maxWidth: '100%',
    paddingHorizontal: 10,
    paddingVertical: 7,
  },
  centred: { paddingHorizontal: 3 },
  title: { flexShrink: 1, minWidth: 0, fontWeight: font.weight.bold, textAlignVertical: 'center' },
  flag: { flexShrink: 0 },
});
