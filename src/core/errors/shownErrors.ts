let isAlertShowing = false;

/** An error alert of the query layer shows: further failures raise none. */
export const block = () => {
  isAlertShowing = true;
};
export const isBlocked = () => isAlertShowing;
export const removeBlock = () => {
  isAlertShowing = false;
};

/** What a screen asks for at once does not fail in the same moment. */
const TOGETHER = 1000;
let shownAt = -Infinity;

/** For what draws a failure in place of the data, until it is taken away: no dialog repeats it. */
export function noteShownFailure() {
  const now = performance.now();
  shownAt = now;
  return () => {
    if (shownAt === now) shownAt = -Infinity;
  };
}

/** Also of several requests that have failed together a screen names only one. */
export const isFailureShownSince = (time: number) => shownAt >= time - TOGETHER;
