import { screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { press } from '@/testing/press';
import { renderWithApp } from '@/testing/renderWithApp';
import { Table, WidthUnit, type TableColumnConfig } from '.';
import { layOutColumns } from './columns';

interface Punch {
  name: string;
  hours: number | null;
}
const punches: Punch[] = [
  { name: '山田', hours: 0 },
  { name: '佐藤', hours: null },
];
const columns: TableColumnConfig<Punch>[] = [
  { title: '氏名', value: ({ data }) => data.name, sortProperty: 'name' },
  { title: '時間', value: ({ data }) => data.hours, sortProperty: 'hours' },
  { title: '印', value: ({ rowIndex }) => <View testID={`mark${rowIndex}`} /> },
];

test('a press on a header asks for a sort, and the mark shows the one in force', async () => {
  const onSortChange = jest.fn();
  const table = <Table columnConfigs={columns} dataList={punches} onSortChange={onSortChange} />;
  const { rerender } = await renderWithApp(table);
  await press(/氏名/);
  for (const value of ['asc', 'desc'] as const) {
    await rerender(
      <Table
        columnConfigs={columns}
        dataList={punches}
        onSortChange={onSortChange}
        sort={{ property: 'name', value }}
      />,
    );
    expect(screen.getByLabelText(value === 'asc' ? '昇順' : '降順')).toBeVisible();
    await press(/氏名/);
  }
  await press(/時間/);
  expect(onSortChange.mock.calls).toEqual([
    [{ property: 'name', value: 'asc' }],
    [{ property: 'name', value: 'desc' }],
    [{ property: 'name', value: 'asc' }],
    [{ property: 'hours', value: 'asc' }],
  ]);
  expect(screen.queryByRole('button', { name: /印/ })).toBeNull();
});

test('0 is a value, nothing is not, and a view stands as it is', async () => {
  await renderWithApp(<Table columnConfigs={columns} dataList={punches} />);
  expect(screen.getByText('0')).toBeVisible();
  expect(screen.queryByText('null')).toBeNull();
  expect(screen.getByTestId('mark1')).toBeOnTheScreen();
});

test('columns have their own width, or a share of the table once that has one', () => {
  const widths = (tableWidth: number) =>
    layOutColumns(
      [{ width: 0 }, { width: 80 }, { width: 25, widthUnit: WidthUnit.percentage }],
      tableWidth,
    ).map(({ width }) => width);
  expect(widths(0)).toEqual([50, 80, 0]);
  expect(widths(333)).toEqual([50, 80, 83]);
});
