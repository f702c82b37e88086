import type { AskBeforeUnload } from './types';

const typedInto = new WeakSet<EventTarget>();
window.addEventListener('input', ({ target }) => target && typedInto.add(target), true);

const hasTypedText = () =>
  [...document.querySelectorAll('input, textarea, [contenteditable]')].some((field) =>
    typedInto.has(field),
  );

function ask(event: BeforeUnloadEvent) {
  if (!hasTypedText()) return;
  event.preventDefault();
  // Browsers that are some years old ask for this alone.
  event.returnValue = true;
}

let askers = 0;

export const askBeforeUnload: AskBeforeUnload = () => {
  askers += 1;
  window.addEventListener('beforeunload', ask);
  return () => {
    askers -= 1;
    // Browsers keep no page for a step back that still listens.
    if (askers === 0) window.removeEventListener('beforeunload', ask);
  };
};

/** Safari on an iPad never asks, so the app does; then no browser asks once more. */
export function reloadPage(confirm: (reload: () => void) => void) {
  const reload = () => {
    window.removeEventListener('beforeunload', ask);
    window.location.reload();
  };
  if (askers > 0 && hasTypedText()) confirm(reload);
  else reload();
}
