export { Dropdown, type DropdownProps } from './Dropdown';
export { DropdownOverlay } from './DropdownOverlay';
export { HeaderOperation, type HeaderOperationItem } from './HeaderOperation';
export type { DropdownItem } from './types';
