import { useConfirm } from '@/components/alerts';
import type { GoBackHandle } from '@/components/goBack';

/** For the `onGoBackPress` of a form: what was typed is lost only after a question. */
export function useAskBeforeLeaving(
  /** Of the question: a text key. */
  title?: string,
  /** Ends what the form has begun. */
  onLeave?: () => void,
) {
  const confirm = useConfirm(title);
  return (handle?: GoBackHandle) => {
    handle?.preventDefault();
    confirm(() => {
      onLeave?.();
      handle?.goBack();
    });
  };
}
