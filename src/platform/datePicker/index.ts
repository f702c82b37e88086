export { DateDialog } from './DateDialog';
export { DateSpinner } from './DateSpinner';
