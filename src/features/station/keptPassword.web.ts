/** A browser would put in the password that it keeps, and whoever stands at the door could press "OK". */
export const passwordMark = 'new-password';

/** Firefox marks the field only after it has told the change. */
const isFilling = () =>
  window.event instanceof InputEvent && window.event.inputType === 'insertReplacementText';

/** Whether the browser has put it in all the same, and nobody has typed it. */
export const isFilledIn = () =>
  isFilling() ||
  document.querySelector(`[autocomplete="${passwordMark}"]:-webkit-autofill`) !== null;
