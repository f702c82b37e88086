import { type QueryKey, useMutation as useClientMutation } from '@tanstack/react-query';
import { useRef } from 'react';
import type { ErrorMessageKeyMap } from '@/core/errors';
import { useIsLeaving } from '@/core/navigation';
import { type LogEntry, runLogged } from './logEntry';
import { queryClient } from './queryClient';
import { reloadSaved } from './refreshes';
import type { MutationOptions as ClientOptions } from './types';
import { type AlertTitle, useWrappedOptions } from './useWrappedOptions';

export interface MutationOptions<Data, Variables, Before> extends ClientOptions<
  Data,
  Variables,
  Before
> {
  /** Of the alert after a failure: a text key, or what finds it. */
  title?: AlertTitle;
  /** The texts for the reasons that the service may give for a refusal; the others have a general one. */
  refusals?: ErrorMessageKeyMap;
  /**
   * Once the user has read why it failed. A form stays open with what was typed, unless its record is gone
   * and nothing can be saved any more.
   */
  onFailureRead?: (error: Error, variables: Variables) => void;
  /**
   * The keys of what the operation makes stale. They are reloaded after a failure too: its answer may
   * have been lost, or somebody else was faster.
   */
  refreshes?: readonly QueryKey[] | ((variables: Variables) => readonly QueryKey[]);
  /**
   * Its entry in the operation log, which ends with a success or the reason of a refusal, and stays open
   * when there was no answer.
   */
  log?: (variables: Variables) => LogEntry<NoInfer<Data>> | undefined;
  /**
   * It may be begun for another record while it runs. Otherwise a press counts for nothing until the former
   * one has been carried out, and while the screen closes after its success.
   */
  isParallel?: boolean;
  /**
   * It only reads something: whoever has left the screen need not hear that it has failed, while of a write
   * they believe that it is done.
   */
  isReading?: boolean;
}

export function useMutation<Data, Variables = void, Before = unknown>(
  mutate: (variables: Variables) => Promise<Data>,
  options: MutationOptions<Data, Variables, Before> = {},
  showError = true,
) {
  const {
    title,
    refusals,
    onFailureRead,
    refreshes = [],
    log,
    isParallel,
    isReading,
    ...rest
  } = options;
  const isRunning = useRef(false);
  const hasSucceeded = useRef(false);
  const isLeaving = useIsLeaving();
  const wrapped = useWrappedOptions({
    options: rest,
    showError,
    errorMessageKeyMap: refusals,
    title,
    isPressed: true,
    evenWhenClosed: !isReading,
    onRead: onFailureRead,
  });
  const mutation = useClientMutation({
    ...wrapped,
    mutationFn: (variables: Variables) =>
      runLogged(() => mutate(variables), log?.(variables), refusals),
    onSettled(...outcome) {
      const [, error, variables] = outcome;
      isRunning.current = false;
      hasSucceeded.current = !error;
      const keys = typeof refreshes === 'function' ? refreshes(variables) : refreshes;
      if (!error) void reloadSaved(keys);
      else for (const queryKey of keys) void queryClient.invalidateQueries({ queryKey });
      return rest.onSettled?.(...outcome);
    },
  });
  return {
    ...mutation,
    isLoading: mutation.isPending,
    mutate(...call: Parameters<typeof mutation.mutate>) {
      const isDone = hasSucceeded.current && isLeaving();
      if (!isParallel && (isRunning.current || isDone)) return;
      isRunning.current = true;
      mutation.mutate(...call);
    },
  };
}
