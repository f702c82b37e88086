export { AlertModal, type AlertModalProps } from './AlertModal';
export { useAlert, type AlertOptions } from './useAlert';
export { useAlertStaff } from './useAlertStaff';
export { useConfirm } from './useConfirm';
export { useTellMissing, useTellWhenMissing } from './useTellMissing';
