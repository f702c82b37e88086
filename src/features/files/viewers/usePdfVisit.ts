import { useRef, useState } from 'react';
import { useAlert, useConfirm } from '@/components/alerts';
import { useAlertError } from '@/core/errors';
import { i18nKeys } from '@/i18n';
import { pdfFailures } from '@/platform/pdf/types';

/** Each system words it differently; all of them offer the retry. */
const LOST = ['Load pdf failed.', 'DownloadFailed:', 'ネットワーク接続が切れました。'];
const NEEDS_PASSWORD = 'Password required';

/** The tries to open one document, and what the user is asked between them. */
export function usePdfVisit(firstPassword?: string) {
  const alert = useAlert();
  const confirm = useConfirm();
  const alertError = useAlertError();
  const [password, setPassword] = useState(firstPassword);
  const [isAsking, setIsAsking] = useState(false);
  const [canCache, setCanCache] = useState(true);
  const [hasFailed, setHasFailed] = useState(false);
  const [visit, setVisit] = useState(1);
  const [hasViewer, setHasViewer] = useState(true);
  const isRetryOpen = useRef(false);

  function retry() {
    setCanCache(false);
    setHasFailed(false);
    setVisit((last) => last + 1);
  }

  function offerRetry() {
    isRetryOpen.current = true;
    setHasFailed(true);
    const close = () => {
      isRetryOpen.current = false;
    };
    const goOn = () => {
      close();
      retry();
    };
    confirm(goOn, i18nKeys.QK_PDF_DOWNLOAD_OR_LOAD_ERROR, close);
  }

  function askPassword() {
    const ask = () => setIsAsking(true);
    if (!password) ask();
    else {
      const buttons = [{ text: i18nKeys.QK_OK, onPress: ask }];
      alert({ message: i18nKeys.QK_PDF_PASSWORD_ERROR, buttons });
    }
  }

  function judge(error: Error) {
    const { message } = error;
    if (isRetryOpen.current) return;
    if (LOST.some((text) => message.includes(text))) offerRetry();
    else if (message.includes(NEEDS_PASSWORD)) askPassword();
    else if (message.includes(pdfFailures.viewer)) setHasViewer(false);
    else if (!message.includes('canceled')) alertError({ title: 'Error', error });
  }

  function enter(typed: string) {
    setIsAsking(false);
    // The same password once more would change nothing, and the document stay closed without a word.
    if (typed === password) setVisit((last) => last + 1);
    setPassword(typed);
  }

  return { password, isAsking, canCache, hasFailed, hasViewer, visit, retry, judge, enter };
}
