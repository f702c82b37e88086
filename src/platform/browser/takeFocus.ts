const isLost = (element: Element | null) =>
  !element || element === document.body || element.getClientRects().length === 0;

/** Gives the focus to an element where nobody has it, or only something that is out of sight by now. */
export function takeFocus(element: HTMLElement) {
  if (!isLost(document.activeElement)) return;
  // What is no control takes it from a script alone.
  if (element.tabIndex < 0) element.tabIndex = -1;
  element.focus({ preventScroll: true });
}
