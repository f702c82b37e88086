export { PickerDialog, type PickerDialogProps } from './PickerDialog';
export { PickerModal, type PickerModalProps } from './PickerModal';
export { PickerSelected, type PickerSelectedProps } from './PickerSelected';
export { PickerWrapper, type PickerWrapperProps } from './PickerWrapper';
