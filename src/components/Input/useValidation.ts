import { useEffect, useState } from 'react';
import { crashReports } from '@/platform/crashReports';
import { getVerificationResult, type Validators, type VerificationResult } from './validation';

export interface ValidationProps {
  /** Given back with the field's validity. */
  name?: string;
  value?: string;
  validators?: Validators;
  /** Called once at the start with true, then at each change. */
  onValidChanged?: (valid: boolean, name?: string) => void;
}

const noValidators: Validators = [];

export function useValidation({
  name,
  value,
  validators = noValidators,
  onValidChanged,
}: ValidationProps): VerificationResult {
  const [result, setResult] = useState<VerificationResult>({ valid: true });
  const { valid, msg } = result;

  useEffect(() => {
    let isNewest = true;
    getVerificationResult(validators, value).then(
      (next) => {
        if (isNewest) {
          setResult((last) => (last.valid === next.valid && last.msg === next.msg ? last : next));
        }
      },
      (error: unknown) => crashReports.log(`validation failed: ${String(error)}`),
    );
    return () => {
      isNewest = false;
    };
  }, [value, validators]);

  useEffect(() => {
    onValidChanged?.(valid, name);
  }, [valid, name, onValidChanged]);

  return { valid, msg };
}
