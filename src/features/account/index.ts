export * from './api';
export {
  type DeviceBiometrics,
  isBiometricFailure,
  useBiometricsOption,
  useDeviceBiometrics,
  useRequestTouchId,
} from './biometrics';
export {
  EmailField,
  getConfirmationRules,
  newPasswordRules,
  PASSWORD_MAX_LENGTH,
  PasswordField,
} from './fields';
export { formatInstitutionCode, InstitutionLogo } from './InstitutionLogo';
export { PasswordConfirm, type PasswordConfirmProps } from './PasswordConfirm';
export { toAuthUser, useUserEmail, useUserProfileQuery } from './queries';
export { alertUnreachable, switchInstitutionCore } from './switchInstitutionCore';
