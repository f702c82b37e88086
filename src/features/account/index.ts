export { alertUnreachable } from './alertUnreachable';
export * from './api';
export {
  type DeviceBiometrics,
  isBiometricFailure,
  useBiometricsOption,
  useDeviceBiometrics,
  useRequestTouchId,
} from './biometrics';
export { EmailField } from './EmailField';
export { formatInstitutionCode } from './formatInstitutionCode';
export { InstitutionLogo } from './InstitutionLogo';
export { Page } from './Page';
export { PasswordConfirm, type PasswordConfirmProps } from './PasswordConfirm';
export { PasswordField } from './PasswordField';
export { getConfirmationRules, newPasswordRules, PASSWORD_MAX_LENGTH } from './passwordRules';
export { switchInstitutionCore } from './switchInstitutionCore';
export { useFormValidate } from './useFormValidate';
export { useTouchLogin } from './useTouchLogin';
export { useUserEmail } from './useUserEmail';
export { toAuthUser, useUserProfileQuery } from './useUserProfileQuery';
