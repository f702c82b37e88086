export { WidthUnit, type TableColumnConfig, type TableSort } from './columns';
export { Table, type TableProps } from './Table';
export { tableEvenRowBackgroundFn } from './TableBodyRow';
