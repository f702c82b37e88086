export { BottomIOSView, isDarkAppearance } from './BottomIOSView';
export { DatePicker, type DatePickerProps } from './DatePicker';
