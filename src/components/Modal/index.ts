export { Modal } from './Modal';
export { openWindows } from './windows';
export type { ModalProps } from './types';
