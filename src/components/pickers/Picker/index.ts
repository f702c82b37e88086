export type { PickerOption, PickerValue } from '../types';
export { Picker, type PickerHandle, type PickerProps } from './Picker';
export { PickerLabel, type PickerLabelProps } from './PickerLabel';
