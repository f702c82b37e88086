import { useConfirm } from '@/components/alerts';
import type { GoBackHandle } from '@/components/goBack';

/** For whoever hears of a way back from a form: what was typed is lost only after a question. */
export function useAskBeforeLeaving(
  /** Of the question: text keys. */
  title?: string,
  message?: string,
) {
  const confirm = useConfirm(title, message);
  return (handle?: GoBackHandle) => {
    handle?.preventDefault();
    confirm(() => handle?.goBack());
  };
}
