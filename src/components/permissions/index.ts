export type { PermissionRequestResult } from './request';
export {
  handlePermissionStatus,
  handlePermissionStatusRecord,
  type StatusSummary,
} from './statusSummary';
export { useCameraPermission } from './useCameraPermission';
export { CAMERA_REFUSED, usePermission, type SettingAlertOptions } from './usePermission';
export { useVoicePermission } from './useVoicePermission';
