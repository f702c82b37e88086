export { biometrics } from './standIn';
export { BiometricError } from './types';
