export type { PickedTime } from './correctTime';
export { WheelTimePicker, type WheelTimePickerProps } from './WheelTimePicker';
export { WheelTimePickerCore, type WheelTimePickerCoreProps } from './WheelTimePickerCore';
export { WheelTimePickerModal, type WheelTimePickerModalProps } from './WheelTimePickerModal';
