/** The time that the second tap of a double tap may take. */
const DURATION = 300;

/**
 * To be called when a window closes: a second tap on its button must not press what comes to light below
 * it, be it the screen, an older window or the next one.
 */
export function coverDoubleTap() {
  // Once the window has gone and the next one stands.
  queueMicrotask(() => {
    const below = document.elementFromPoint(innerWidth / 2, innerHeight / 2);
    const cover = document.createElement('div');
    cover.dataset['testid'] = 'doubleTapCover';
    Object.assign(cover.style, { position: 'fixed', inset: 0, zIndex: 9999 });
    // Nothing but what an open window holds can lie above it.
    (below?.closest('dialog') ?? document.body).append(cover);
    setTimeout(() => cover.remove(), DURATION);
  });
}
