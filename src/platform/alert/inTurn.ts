import { appState } from '../appState';
import { createQueue } from '../queue';
import type { ShowAlert } from './types';

/**
 * For a system with a single box, which a next one replaces, and which forgets a box that comes
 * while the app is in the background: each box waits for the answer to the one before, and is shown
 * again at a return to the app.
 */
export function inTurn(show: ShowAlert): ShowAlert {
  const wait = createQueue();

  const ask = (...[title, message, buttons, options]: Parameters<ShowAlert>) =>
    new Promise<void>((resolve) => {
      let shown = 0;
      const showAgain = () => {
        shown += 1;
        const id = shown;
        const answer = (act?: () => void) => () => {
          // Also a replaced box tells that it was closed.
          if (id !== shown) return;
          stop();
          resolve();
          act?.();
        };
        show(
          title,
          message,
          (buttons?.length ? buttons : [{}]).map((button) => ({
            ...button,
            onPress: answer(button.onPress),
          })),
          { ...options, onDismiss: answer(options?.onDismiss) },
        );
      };
      const stop = appState.subscribe((state) => {
        if (state === 'active') showAgain();
      });
      if (appState.current() === 'active') showAgain();
    });

  return (...box) => void wait(() => ask(...box));
}
