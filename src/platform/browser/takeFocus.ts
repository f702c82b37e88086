/** What the tab key reaches. */
export const CONTROLS = ':is(button, input, textarea):enabled, [tabindex="0"]';

/** Tabs behind the open one are drawn, too, but inert. */
export const isInSight = (element: Element) =>
  element.isConnected && element.getClientRects().length > 0 && !element.closest('[inert]');

/** Gives the focus to an element where nobody has it, or only something that is out of sight by now. */
export function takeFocus(element: HTMLElement) {
  const { activeElement, body } = document;
  if (activeElement && activeElement !== body && isInSight(activeElement)) return;
  // What is no control takes it from a script alone.
  if (element.tabIndex < 0) element.tabIndex = -1;
  element.focus({ preventScroll: true });
}
