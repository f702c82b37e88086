export type { PickerOption, PickerValue } from '../types';
export type { WheelProps as WheelPickerCoreProps } from './Wheel';
export { WheelPicker, type WheelPickerProps } from './WheelPicker';
export { WheelPickerCore } from './WheelPickerCore';
export { WheelPickerModal, type WheelPickerModalProps } from './WheelPickerModal';
export type { WheelItemProps } from './WheelRow';
