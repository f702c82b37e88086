import type { QueryKey } from '@tanstack/react-query';
import { isBlocked, isFailureShownSince } from '@/core/errors';
import { getLockedStation } from '@/core/store';
import { i18nKeys } from '@/i18n/i18nKeys';
import { isReloadingSaved } from './refreshes';
import { useTellFailure } from './useTellFailure';

interface WithErrorHandler {
  onError?: (error: Error) => void;
}

interface Wrapped<Options> {
  options: Options & WithErrorHandler;
  showError: boolean;
  /** Of what is read. */
  queryKey: QueryKey;
}

/** By then a screen that says itself what is missing has said it. */
const DRAWING = 100;

/** Lets each failure of what comes by itself raise the one error alert before the caller's own handler runs. */
export function useWrappedOptions<Options extends object>({
  options,
  showError,
  queryKey,
}: Wrapped<Options>): Options & WithErrorHandler {
  const tellFailure = useTellFailure();
  if (!showError) return options;
  return {
    ...options,
    onError(error) {
      // Nobody stands at a locked station to take a dialog away.
      if (!isBlocked() && !getLockedStation()) {
        const failedAt = performance.now();
        const message = isReloadingSaved(queryKey) ? i18nKeys.QK_DONE_NOT_RELOADED : undefined;
        setTimeout(() => {
          if (!isBlocked() && !isFailureShownSince(failedAt)) tellFailure({ error, message });
        }, DRAWING);
      }
      options.onError?.(error);
    },
  };
}
