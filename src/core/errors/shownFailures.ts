let shownAt = -1;

/** For what draws a failure in place of the data: no dialog repeats it. */
export const noteShownFailure = () => {
  shownAt = performance.now();
};

/** Also of several requests that have failed together a screen names only one. */
export const isFailureShownSince = (time: number) => shownAt >= time;
