/**
 * The browser moves the focus when a press begins. What follows from that has to wait for its end, or
 * the press would meet whatever has come to stand under the pointer meanwhile.
 */
export function afterPress(callback: () => void) {
  // A finger, too, takes the focus with the mouse events that follow its touch.
  const ends = ['mouseup', 'dragend'];
  const finish = () => {
    for (const end of ends) window.removeEventListener(end, finish, true);
    // The click comes after the end of the press.
    setTimeout(callback);
  };
  if (!document.querySelector(':active')) finish();
  else for (const end of ends) window.addEventListener(end, finish, true);
}
