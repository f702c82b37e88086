export { Input, type InputHandle, type InputProps } from './Input';
export {
  getVerificationResult,
  rule,
  type ValidatorConfig,
  type Validators,
  type VerificationResult,
} from './validation';
