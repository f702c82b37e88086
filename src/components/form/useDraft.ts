import { useRef, useState } from 'react';
import { getChanges } from '@/common/changes';
import { isSame } from '@/common/isSame';
import { useOnGoBack } from '@/components/goBack';
import { useIsLeaving } from '@/core/navigation';
import { useAskBeforeLeaving } from './useAskBeforeLeaving';

interface DraftOptions {
  /** Of the question before what was typed is lost: text keys. */
  title?: string;
  message?: string;
  /** Whether to ask that question: "always" also before anything was changed. */
  asks?: boolean | 'always';
}

type Change<Draft> = Partial<Draft> | ((draft: Draft) => Partial<Draft>);

/**
 * The state of a form: the record, and over it what was changed. A newer record, or one that arrives late,
 * takes the place of what nobody has touched. Whoever goes back with changes is asked first.
 */
export function useDraft<Draft extends object>(
  record: Draft,
  { title, message, asks = true }: DraftOptions = {},
) {
  // `saved` has been taken by the service, and stands for the record until a newer one comes.
  const [state, setState] = useState({ record, saved: record, changes: {} as Partial<Draft> });
  const { saved } = state;
  const draft: Draft = { ...saved, ...state.changes };
  const changes = getChanges(saved, draft);
  if (!isSame(record, state.record)) setState({ record, saved: record, changes });
  const isChanged = Object.keys(changes).length > 0;

  const ask = useAskBeforeLeaving(title, message);
  // What is left right after saving has been drawn with the changes.
  const isSettled = useRef(false);
  const isLeaving = useIsLeaving();
  useOnGoBack(
    asks === 'always' || (asks && isChanged)
      ? (handle) => {
          if (!isSettled.current && !isLeaving()) ask(handle);
        }
      : undefined,
  );

  return {
    draft,
    isChanged,
    /** The members that differ from the record: the only ones to lay over a newer one. */
    changes,
    /** Takes the members that have changed, or makes them of the draft as it is by then. */
    change(members: Change<Draft>) {
      isSettled.current = false;
      setState((last) => {
        const made =
          typeof members === 'function' ? members({ ...last.saved, ...last.changes }) : members;
        return { ...last, changes: { ...last.changes, ...made } };
      });
    },
    /** To be called once the service has taken the draft: it counts as unchanged from then on. */
    settle() {
      isSettled.current = true;
      setState((last) => ({ ...last, saved: { ...last.saved, ...last.changes }, changes: {} }));
    },
    /** Goes back to the record. */
    reset() {
      setState({ record, saved: record, changes: {} });
    },
  };
}
