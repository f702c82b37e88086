import { useEffect, useEffectEvent, useState } from 'react';
import type { WebViewProps } from './types';

type Handlers = Pick<WebViewProps, 'scriptBeforeLoad' | 'onHttpError' | 'onLoadError'>;

function run(script: string) {
  const element = document.createElement('script');
  element.textContent = script;
  document.head.append(element);
  element.remove();
}

/**
 * A frame tells nobody how its site has answered, so the site is asked once before. Resolves with the
 * status, or 0 for a site that lets nobody read it; rejects when it cannot be reached.
 */
async function ask(uri: string, signal: AbortSignal): Promise<number> {
  const answer = await fetch(uri, { mode: 'no-cors', credentials: 'include', signal });
  // The connection may break off after the first words.
  await answer.arrayBuffer();
  return answer.status;
}

/** Prepares the visit of a site; true once its frame may load. A page as text needs nothing. */
export function useSite(uri: string | undefined, handlers: Handlers): boolean {
  const [answered, setAnswered] = useState<string>();
  const begin = useEffectEvent(() => {
    if (handlers.scriptBeforeLoad) run(handlers.scriptBeforeLoad);
  });
  const tellStatus = useEffectEvent((status: number) => {
    if (status >= 400) handlers.onHttpError?.(status);
  });
  const tellLost = useEffectEvent(() => handlers.onLoadError?.());

  useEffect(() => {
    if (uri === undefined) return undefined;
    const visit = new AbortController();
    begin();
    ask(uri, visit.signal).then(
      (status) => {
        if (visit.signal.aborted) return;
        setAnswered(uri);
        tellStatus(status);
      },
      () => {
        if (!visit.signal.aborted) tellLost();
      },
    );
    return () => visit.abort();
  }, [uri]);

  return uri === answered;
}
