import { type QueryKey, useMutation as useClientMutation } from '@tanstack/react-query';
import { useRef } from 'react';
import { type BizLogContent, logBizStart } from '@/common/bizLog';
import { type ErrorMessageKeyMap, parseErrorMessage } from '@/core/errors';
import { Refusal } from '@/core/http';
import { useIsLeaving } from '@/core/navigation';
import { store } from '@/core/store';
import { translate } from '@/i18n/translate';
import { queryClient } from './queryClient';
import type { MutationOptions as ClientOptions } from './types';
import { type AlertTitle, useWrappedOptions } from './useWrappedOptions';

/** What the institution reads about an operation. */
export interface LogEntry<Data = unknown> {
  module: string;
  operation: string;
  content?: BizLogContent;
  jsonData?: unknown;
  /** Under which the outcome stands; with null a success ends the entry as it began, a refusal not at all. */
  resultLabel?: string | null;
  /** What stands there after a success; with null the entry ends as it began, and only refusals are named. */
  successText?: string | null;
  /** What a success adds instead, where the entry tells what came of it. */
  ofSuccess?(data: Data): BizLogContent;
  /** What precedes the reason of a refusal. */
  failureLabel?: string;
  /** What the end of the entry says in place of its beginning, besides the outcome. */
  endContent?: BizLogContent;
  /** What a refusal adds instead, where the entry names it otherwise or not at all. */
  ofRefusal?: (refusal: Refusal) => BizLogContent | undefined;
}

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
   * Whether a press counts for nothing while the former one is being carried out, and while the screen
   * closes after its success.
   */
  isSingle?: boolean;
}

/** Empty without a text: the service's own word is nothing for the institution to read. */
function reasonOf(refusal: Refusal, refusals?: ErrorMessageKeyMap): string {
  if (!refusal.msgKey) return '';
  const text = translate(store.getState().lang, parseErrorMessage(refusal, refusals));
  return text === refusal.msgKey ? '' : text;
}

/** Writes the entry around the operation. */
async function runLogged<Data>(
  run: () => Promise<Data>,
  entry: LogEntry<Data> | undefined,
  refusals?: ErrorMessageKeyMap,
): Promise<Data> {
  if (!entry) return run();
  const { module, operation, content, jsonData } = entry;
  const { resultLabel = '結果', successText = '成功', failureLabel = '失敗：' } = entry;
  const { endContent, ofSuccess, ofRefusal } = entry;
  const endLog = logBizStart(module, operation, content, jsonData);
  try {
    const data = await run();
    const isNamed = resultLabel !== null && successText !== null;
    const named = isNamed && { [resultLabel]: successText };
    void endLog({ ...endContent, ...(ofSuccess ? ofSuccess(data) : named) });
    return data;
  } catch (error) {
    if (error instanceof Refusal && resultLabel !== null) {
      const named = { [resultLabel]: failureLabel + reasonOf(error, refusals) };
      void endLog({ ...endContent, ...(ofRefusal ? ofRefusal(error) : named) });
    }
    throw error;
  }
}

export function useMutation<Data, Variables = void, Before = unknown>(
  mutate: (variables: Variables) => Promise<Data>,
  options: MutationOptions<Data, Variables, Before> = {},
  showError = true,
) {
  const { title, refusals, onFailureRead, refreshes = [], log, isSingle, ...rest } = options;
  const isRunning = useRef(false);
  const hasSucceeded = useRef(false);
  const isLeaving = useIsLeaving();
  const wrapped = useWrappedOptions({
    options: rest,
    showError,
    errorMessageKeyMap: refusals,
    title,
    isWrite: true,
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
      for (const queryKey of keys) void queryClient.invalidateQueries({ queryKey });
      return rest.onSettled?.(...outcome);
    },
  });
  return {
    ...mutation,
    isLoading: mutation.isPending,
    mutate(...call: Parameters<typeof mutation.mutate>) {
      const isDone = hasSucceeded.current && isLeaving();
      if (isSingle && (isRunning.current || isDone)) return;
      isRunning.current = true;
      mutation.mutate(...call);
    },
  };
}
