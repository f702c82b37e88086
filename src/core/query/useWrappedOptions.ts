import type { QueryKey } from '@tanstack/react-query';
import { isBlocked, isFailureShownSince } from '@/core/errors';
import { getLockedStation } from '@/core/store';
import { i18nKeys } from '@/i18n/i18nKeys';
import { isReloadingSaved } from './refreshes';
import { useTellFailure } from './useTellFailure';

interface WithErrorHandler<Rest extends unknown[]> {
  onError?: (error: Error, ...rest: Rest) => unknown;
}

interface Wrapped<Options, Rest extends unknown[]> {
  options: Options & WithErrorHandler<Rest>;
  showError: boolean;
  /** Of what is read. */
  queryKey?: QueryKey;
}

/** By then a screen that says itself what is missing has said it. */
const DRAWING = 100;

/** Lets each failure of what comes by itself raise the one error alert before the caller's own handler runs. */
export function useWrappedOptions<Options extends object, Rest extends unknown[]>({
  options,
  showError,
  queryKey,
}: Wrapped<Options, Rest>): Options & WithErrorHandler<Rest> {
  const tellFailure = useTellFailure();
  if (!showError) return options;
  return {
    ...options,
    onError(error: Error, ...rest: Rest) {
      // Nobody stands at a locked station to take a dialog away.
      if (!isBlocked() && !getLockedStation()) {
        const failedAt = performance.now();
        const message =
          queryKey && isReloadingSaved(queryKey) ? i18nKeys.QK_DONE_NOT_RELOADED : undefined;
        setTimeout(() => {
          if (!isBlocked() && !isFailureShownSince(failedAt)) tellFailure({ error, message });
        }, DRAWING);
      }
      return options.onError?.(error, ...rest);
    },
  };
}
