import type { ComponentType } from 'react';
import type { DateSpinnerProps } from './types';

export { DateDialog } from './DateDialog';

/** Only iOS has wheels of its own; elsewhere the dialog serves. */
export const DateSpinner: ComponentType<DateSpinnerProps> = () => null;
