import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { Icon } from '@/components/Icon';
import { Switch } from '@/components/Switch';
import {
  Table,
  WidthUnit,
  type TableColumnConfig,
  type TableProps,
  type TableSort,
} from '@/components/Table';
import { Text } from '@/components/Text';
import { DemoPage } from '../../components/DemoPage';
import { type SampleRow, useList } from '../../queries';

type Column = TableColumnConfig<SampleRow> & { title: string };
type GetRowStyle = TableProps<SampleRow>['getRowStyle'];

const startColumns: Column[] = [
  { title: 'name', value: ({ data }) => data.name, sortProperty: 'name' },
  { title: 'age ', value: ({ data }) => data.age, sortProperty: 'age', fixedWidth: true },
  {
    title: '自定义列样式',
    value: <Icon name="zt-details" color="orange" style={{ marginHorizontal: 10 }} />,
  },
  { title: '50px', width: 50 },
  { title: '20%', width: 20, widthUnit: WidthUnit.percentage, fixedWidth: true },
];

const bar = (
  <View style={{ alignSelf: 'stretch', height: 10, margin: 10, backgroundColor: '#cac' }} />
);
const addedColumn: Column = { title: '100px', width: 100, value: bar, bodyCellAlignH: 'stretch' };

const pink = { backgroundColor: '#cac' };
const everySecond: GetRowStyle = ({ rowIndex }) => rowIndex % 2 === 1 && pink;
const everyThird: GetRowStyle = ({ rowIndex }) => rowIndex % 3 === 2 && pink;

export function Tables() {
  const [sort, setSort] = useState<TableSort>({ property: 'name', value: 'asc' });
  const [columns, setColumns] = useState(startColumns);
  const [getRowStyle, setGetRowStyle] = useState<GetRowStyle>();
  const { data, isFetching, isSuccess, refetch } = useList(sort);

  const setStretching = (changed: Column, isStretching: boolean) =>
    setColumns((all) =>
      all.map((column) => (column === changed ? { ...column, fixedWidth: !isStretching } : column)),
    );
  return (
    <DemoPage title="table" isWide bodyStyle={styles.body}>
      <Text>横向滚动 & 列头排序 & 下拉刷新 & 列宽控制</Text>
      <View style={styles.bar}>
        <Text>行样式: </Text>
        <Button
          type="outline"
          title="隔一行粉色"
          onPress={() => setGetRowStyle(() => everySecond)}
        />
        <Button
          type="outline"
          title="隔两行粉色"
          onPress={() => setGetRowStyle(() => everyThird)}
        />
      </View>
      <View style={styles.bar}>
        <Button
          type="outline"
          title="加列"
          onPress={() => setColumns((all) => [...all, { ...addedColumn }])}
        />
        <Button type="outline" title="减列" onPress={() => setColumns((all) => all.slice(0, -1))} />
      </View>
      <Text> 自动拉伸列宽（在指定列宽基础上拉伸该列以填满表格）:</Text>
      <View style={styles.switches}>
        {columns.map((column, index) => (
          <View key={index} style={styles.bar}>
            <Switch
              accessibilityLabel={column.title}
              value={!column.fixedWidth}
              onValueChange={(isStretching) => setStretching(column, isStretching)}
            />
            <Text>{`列(${column.title})`}</Text>
          </View>
        ))}
      </View>
      <Table
        columnConfigs={columns}
        dataList={data}
        getRowStyle={getRowStyle}
        isSuccess={isSuccess}
        onRefresh={refetch}
        onSortChange={setSort}
        refreshing={isFetching}
        sort={sort}
        style={styles.table}
      />
    </DemoPage>
  );
}

const styles = StyleSheet.create({
  body: { gap: 10 },
  bar: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  switches: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 20, rowGap: 8 },
  table: { flexGrow: 0, height: 420, marginHorizontal: 0 },
});
