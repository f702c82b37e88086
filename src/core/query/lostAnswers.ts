import { promiseTimeout } from '@/common/async';
import { isRequestError, Refusal } from '@/core/http';

/** Whoever waits for an answer is not kept much longer by a second look. */
const PATIENCE = 5_000;

/** Time-outs on the way, which are no answers of the service. */
const timeouts = new Set([408, 499]);

/** Whether a write may have been carried out although it has failed. */
export const isAnswerLost = (error: unknown): boolean => {
  if (error instanceof Refusal) return false;
  const status = isRequestError(error) ? error.response?.status : undefined;
  return status === undefined || status >= 500 || timeouts.has(status);
};

/** What the service holds after a lost answer; undefined when it does not say that either. */
export const lookAgain = <Stored>(read: () => Promise<Stored>): Promise<Stored | undefined> =>
  // The first failure is the one to tell.
  promiseTimeout(read(), PATIENCE).catch(() => undefined);

/**
 * For a write that the service would refuse a second time, as if somebody else had been faster. When its answer is
 * lost, what `find` finds of it stands for the answer.
 */
export async function sendOrFind<Answer>(
  send: () => Promise<Answer>,
  find: () => Promise<Answer | undefined>,
): Promise<Answer> {
  try {
    return await send();
  } catch (error) {
    const found = isAnswerLost(error) ? await lookAgain(find) : undefined;
    if (found === undefined) throw error;
    return found;
  }
}
