import {
  block,
  type ErrorMessageKeyMap,
  isBlocked,
  removeBlock,
  useAlertError,
} from '@/core/errors';
import { i18nKeys } from '@/i18n/i18nKeys';
import { crashReports } from '@/platform/crashReports';

interface WithErrorHandler<Rest extends unknown[]> {
  onError?: (error: Error, ...rest: Rest) => unknown;
}

interface Wrapped<Options, Rest extends unknown[]> {
  options: Options & WithErrorHandler<Rest>;
  showError: boolean;
  errorMessageKeyMap?: ErrorMessageKeyMap;
  /** Whoever has left the screen believes that the work is done, and is told of the failure, too. */
  isWrite?: boolean;
}

/** Lets each failure raise the one error alert before the caller's own handler runs. */
export function useWrappedOptions<Options extends object, Rest extends unknown[]>({
  options,
  showError,
  errorMessageKeyMap,
  isWrite,
}: Wrapped<Options, Rest>): Options & WithErrorHandler<Rest> {
  const alertError = useAlertError();
  if (!showError) return options;

  return {
    ...options,
    onError(error: Error, ...rest: Rest) {
      if (!isBlocked()) {
        crashReports.log(`query error: ${String(error)}`);
        block();
        const buttons = [{ text: i18nKeys.QK_OK, onPress: removeBlock }];
        alertError({ error, errorMessageKeyMap, buttons, evenWhenClosed: isWrite });
      }
      return options.onError?.(error, ...rest);
    },
  };
}
