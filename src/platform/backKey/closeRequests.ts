import type { IsHistoryStep, SubscribeCloseRequest } from './types';

/** What is open above the page, the topmost last. */
const windows: (() => void)[] = [];

const { history } = window;
const go = history.go.bind(history);
const pushState = history.pushState.bind(history);
const replaceState = history.replaceState.bind(history);

/** How far from its beginning the page stands in the history; each entry remembers its own place. */
const placeOf = (state: { place?: number } | null) => state?.place ?? 0;
let place = placeOf(history.state);

/** Each entry remembers its start of the app, too: a reload leaves those before it without a screen. */
const start = performance.timeOrigin;
/** What the newest start has last shown. */
let own: object | undefined;
const toOwn = (state: object) => (own = { ...state, place, start });

history.pushState = (state: object, ...rest) => {
  place += 1;
  pushState(toOwn(state), ...rest);
};
history.replaceState = (state: object, ...rest) => replaceState(toOwn(state), ...rest);

/** Steps through the history that the app itself takes, not its user. */
let ownSteps = 0;
/** Runs once the page stands again where it stood before the user's step. */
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
    const distance = placeOf(event.state) - place;
    place += distance;
    const isOwn = event.state?.start === start;
    if (isOwn) own = event.state;
    if (onReturn) {
      event.stopImmediatePropagation();
      const close = onReturn;
      onReturn = undefined;
      close();
    } else if (ownSteps > 0) {
      ownSteps -= 1;
    } else {
      const close = windows.at(-1);
      if (distance === 0 || (!close && (isOwn || !own))) return;
      event.stopImmediatePropagation();
      if (!close && distance < 0) {
        // Back leads on, out of the app. Where nothing lies before it, the same screen stands there.
        if (own && place === 0) history.replaceState(own, '');
        go(-1);
        return;
      }
      // Forward asks for no close, but must not change the screen under the window either.
      onReturn = distance < 0 && close ? close : () => {};
      go(-distance);
    }
  },
  true,
);

window.addEventListener(
  'keydown',
  (event) => {
    // While a Japanese word is being converted, the key gives up the conversion. Safari ends that before
    // it reports the key, and only the old code 229 tells.
    if (event.key !== 'Escape' || event.isComposing || event.keyCode === 229) return;
    const close = windows.at(-1);
    if (!close) return;
    event.preventDefault();
    event.stopImmediatePropagation();
    close();
  },
  true,
);

export const onCloseRequest: SubscribeCloseRequest = (close) => {
  const entry = () => close();
  windows.push(entry);
  return () => void windows.splice(windows.indexOf(entry), 1);
};

// The navigator acts within the event, and hands on nothing of it.
export const isHistoryStep: IsHistoryStep = () => window.event?.type === 'popstate';
