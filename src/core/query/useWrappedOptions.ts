import {
  block,
  type ErrorMessageKeyMap,
  isBlocked,
  isFailureShownSince,
  useAlertError,
} from '@/core/errors';
import { getLockedStation } from '@/core/store';
import { i18nKeys } from '@/i18n/i18nKeys';
import { crashReports } from '@/platform/crashReports';
import { isReloadingSaved } from './refreshes';

interface WithErrorHandler<Rest extends unknown[]> {
  onError?: (error: Error, ...rest: Rest) => unknown;
}

export type AlertTitle = string | ((error: Error) => string | undefined);

interface Wrapped<Options, Rest extends unknown[]> {
  options: Options & WithErrorHandler<Rest>;
  showError: boolean;
  errorMessageKeyMap?: ErrorMessageKeyMap;
  /** Of the alert: a text key, or what finds it. */
  title?: AlertTitle;
  /** Somebody waits for it after a press: its failure is told also while another alert shows. */
  isPressed?: boolean;
  /** Tells it also whoever has left the screen. */
  evenWhenClosed?: boolean;
  /** Once the failure has been read, as long as the screen is open. */
  onRead?: (error: Error, ...rest: Rest) => void;
}

/** By then a screen that says itself what is missing has said it. */
const DRAWING = 100;

/** Lets each failure raise the one error alert before the caller's own handler runs. */
export function useWrappedOptions<Options extends object, Rest extends unknown[]>({
  options,
  showError,
  errorMessageKeyMap,
  title,
  isPressed = false,
  evenWhenClosed,
  onRead,
}: Wrapped<Options, Rest>): Options & WithErrorHandler<Rest> {
  const alertError = useAlertError();
  if (!showError) return options;

  function tell(message: string | undefined, error: Error, ...rest: Rest) {
    crashReports.log(`query error: ${String(error)}`);
    block();
    const buttons = [{ text: i18nKeys.QK_OK, onPress: () => onRead?.(error, ...rest) }];
    alertError({
      title: typeof title === 'function' ? title(error) : title,
      error,
      message,
      errorMessageKeyMap,
      buttons,
      evenWhenClosed,
    });
  }

  return {
    ...options,
    onError(error: Error, ...rest: Rest) {
      if (isPressed) tell(undefined, error, ...rest);
      // Nobody stands at a locked station to take a dialog away, and what has failed comes by itself.
      else if (!isBlocked() && !getLockedStation()) {
        const failedAt = performance.now();
        const message = isReloadingSaved() ? i18nKeys.QK_DONE_NOT_RELOADED : undefined;
        setTimeout(() => {
          if (!isBlocked() && !isFailureShownSince(failedAt)) tell(message, error, ...rest);
        }, DRAWING);
      }
      return options.onError?.(error, ...rest);
    },
  };
}
