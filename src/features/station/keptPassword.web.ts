/** A browser would put in the password that it keeps, and whoever stands at the door could press "OK". */
export const passwordMark = 'new-password';

/** Whether the browser has put it in all the same, and nobody has typed it. */
export const isFilledIn = () =>
  document.querySelector(`[autocomplete="${passwordMark}"]:-webkit-autofill`) !== null;
