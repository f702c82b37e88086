import type { IsHistoryStep, SubscribeCloseRequest } from './types';

/** What is open above the page, the topmost last. */
const windows: (() => void)[] = [];

const { history } = window;
const go = history.go.bind(history);

/** Steps through the history that the app itself takes, not its user. */
let ownSteps = 0;
/** Runs once the page stands again where it stood before the user's step back. */
let onReturn: (() => void) | undefined;

history.go = (distance) => {
  ownSteps += 1;
  // There may be no entry so far away, and then no event either.
  setTimeout(() => {
    ownSteps = 0;
  }, 1000);
  go(distance);
};

// Both before all other listeners: the navigator would leave the screen under the window.
window.addEventListener(
  'popstate',
  (event) => {
    if (onReturn) {
      event.stopImmediatePropagation();
      const close = onReturn;
      onReturn = undefined;
      close();
    } else if (ownSteps > 0) {
      ownSteps -= 1;
    } else {
      const close = windows.at(-1);
      if (!close) return;
      event.stopImmediatePropagation();
      onReturn = close;
      go(1);
    }
  },
  true,
);

window.addEventListener(
  'keydown',
  (event) => {
    // While a Japanese word is being converted, the key gives up the conversion.
    if (event.key !== 'Escape' || event.isComposing) return;
    const close = windows.at(-1);
    if (!close) return;
    event.preventDefault();
    event.stopImmediatePropagation();
    close();
  },
  true,
);

export const onCloseRequest: SubscribeCloseRequest = (close) => {
  const own = () => close();
  windows.push(own);
  return () => void windows.splice(windows.indexOf(own), 1);
};

// The navigator acts within the event, and hands on nothing of it.
export const isHistoryStep: IsHistoryStep = () => window.event?.type === 'popstate';
