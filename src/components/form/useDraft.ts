import { useRef, useState } from 'react';
import { isSame } from '@/common/isSame';
import { useConfirm } from '@/components/alerts';
import { useOnGoBack } from '@/components/goBack';

interface DraftOptions {
  /** Of the question before what was typed is lost: text keys. */
  title?: string;
  message?: string;
}

/**
 * What is being typed into a form. A newer record takes its place only while nothing was changed, and
 * whoever goes back with changes is asked first.
 */
export function useDraft<Draft extends object>(
  record: Draft,
  { title, message }: DraftOptions = {},
) {
  const [state, setState] = useState({ record, saved: record, draft: record });
  const { draft, saved } = state;
  const isChanged = !isSame(draft, saved);
  if (!isChanged && !isSame(record, state.record)) {
    setState({ record, saved: record, draft: record });
  }

  const confirm = useConfirm(title, message);
  // What is left right after saving has been drawn with the changes.
  const isSettled = useRef(false);
  useOnGoBack(
    isChanged
      ? ({ preventDefault, goBack }) => {
          if (isSettled.current) return;
          preventDefault();
          confirm(goBack);
        }
      : undefined,
  );

  return {
    draft,
    isChanged,
    /** Takes the members that have changed. */
    change(members: Partial<Draft>) {
      isSettled.current = false;
      setState((last) => ({ ...last, draft: { ...last.draft, ...members } }));
    },
    /** To be called once the service has taken the draft: it counts as unchanged from then on. */
    settle() {
      isSettled.current = true;
      setState((last) => ({ ...last, record, saved: last.draft }));
    },
    /** Goes back to the record. */
    reset() {
      setState({ record, saved: record, draft: record });
    },
  };
}
