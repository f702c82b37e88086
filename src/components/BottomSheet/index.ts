export { BottomSheet, type BottomSheetProps } from './BottomSheet';
export { SheetButtons, type SheetButtonsProps } from './SheetButtons';
export { ChoiceMark, SheetRow, type SheetRowProps } from './SheetRow';
