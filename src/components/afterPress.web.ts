// A finger, too, takes the focus with the mouse events that follow its touch.
const ENDS = ['mouseup', 'dragend'];

/** Not every browser matches `:active` yet when a press takes the focus. */
let isPressed = false;
window.addEventListener('mousedown', () => (isPressed = true), true);
for (const end of ENDS) window.addEventListener(end, () => (isPressed = false), true);

/**
 * The browser moves the focus when a press begins. What follows from that has to wait for its end, or
 * the press would meet whatever has come to stand under the pointer meanwhile.
 */
export function afterPress(callback: () => void) {
  const finish = () => {
    for (const end of ENDS) window.removeEventListener(end, finish, true);
    // The click comes after the end of the press.
    setTimeout(callback);
  };
  if (!isPressed) finish();
  else for (const end of ENDS) window.addEventListener(end, finish, true);
}
