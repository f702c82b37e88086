export { DateRow, type DateRowProps } from './DateRow';
export { OvertimeDateListRow } from './OvertimeDateListRow';
export { PeriodRow } from './PeriodRow';
export { PickRow } from './PickRow';
export { ReasonRow } from './ReasonRow';
export { Row, styles as rowStyles, type RowProps } from './Row';
export { TimeRow, type TimeRowProps } from './TimeRow';
