import { type AlertErrorOptions, block, useAlertError } from '@/core/errors';
import { crashReports } from '@/platform/crashReports';

/** Raises the one alert about a failure. */
export function useTellFailure() {
  const alertError = useAlertError();
  return (failure: AlertErrorOptions) => {
    crashReports.log(`query error: ${String(failure.error)}`);
    block();
    alertError(failure);
  };
}
