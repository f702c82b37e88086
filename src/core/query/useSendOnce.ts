import { useRef } from 'react';
import { isSame } from '@/common/isSame';
import { sendOrFind } from './lostAnswers';

/** What was sent, and has got no answer. */
export interface Unanswered<Sent> {
  sent: Sent;
  /** When, by the device's clock. */
  since: number;
  /** The ids of what was there before: it may look the same. */
  known: readonly unknown[];
}

interface SendOnceOptions<Sent, Stored> {
  /** Finds what was sent among what the service has stored since then. */
  find: (unanswered: Unanswered<Sent>) => Promise<Stored | undefined>;
  /** The ids of the records that look like it and are there already, as far as the app knows. */
  getKnown?: () => readonly unknown[];
  /** What becomes of a later form of it, when an earlier one turns out to be stored. */
  correct?: (stored: Stored, sent: Sent) => Promise<unknown>;
}

/**
 * For what nobody may get twice. When no answer comes it looks at once whether the service has stored what was
 * sent, and again before the next try: what has arrived is not sent once more.
 */
export function useSendOnce<Sent, Stored>({
  find,
  getKnown = () => [],
  correct,
}: SendOnceOptions<Sent, Stored>) {
  const unanswered = useRef<Unanswered<Sent>[]>([]);

  async function hasArrived(sent: Sent) {
    // The last try is the nearest to what is sent now.
    for (const earlier of unanswered.current.toReversed()) {
      const stored = await find(earlier);
      if (stored === undefined) continue;
      if (!isSame(earlier.sent, sent)) {
        // The answer to the correction may be lost, too.
        await send({ ...earlier, sent }, async () => correct?.(stored, sent));
      }
      return true;
    }
    return false;
  }

  const send = (attempt: Unanswered<Sent>, write: () => Promise<unknown>) =>
    sendOrFind(write, () => {
      unanswered.current.push(attempt);
      return find(attempt);
    });

  return async (sent: Sent, write: () => Promise<unknown>): Promise<void> => {
    if (!(await hasArrived(sent))) {
      await send({ sent, since: Date.now(), known: getKnown() }, write);
    }
    unanswered.current = [];
  };
}
