export { DateDialog } from './DateDialog';

/** Only iOS has wheels of its own; elsewhere the dialog serves. */
export const DateSpinner = () => null;
