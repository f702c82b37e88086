// What the app takes for granted and browsers of the last few years lack. Each fills only its own gap.
import 'core-js/stable/array/at';
import 'core-js/stable/array/find-last';
import 'core-js/stable/array/find-last-index';
import 'core-js/stable/array/to-reversed';
import 'core-js/stable/array/to-sorted';
import 'core-js/stable/array/to-spliced';
import 'core-js/stable/array/with';
import 'core-js/stable/object/has-own';
import 'core-js/stable/promise/with-resolvers';
import 'core-js/stable/set/difference';
import 'core-js/stable/set/intersection';
import 'core-js/stable/set/is-disjoint-from';
import 'core-js/stable/set/is-subset-of';
import 'core-js/stable/set/is-superset-of';
import 'core-js/stable/set/symmetric-difference';
import 'core-js/stable/set/union';
import 'core-js/stable/string/at';
import 'core-js/stable/structured-clone';
import 'core-js/stable/url/can-parse';

/** Raised as soon as one of the others is. */
function any(signals: Iterable<AbortSignal>): AbortSignal {
  const all = new AbortController();
  for (const signal of signals) {
    const follow = () => all.abort(signal.reason);
    if (signal.aborted) follow();
    else signal.addEventListener('abort', follow, { once: true, signal: all.signal });
  }
  return all.signal;
}
if (!('any' in AbortSignal)) Object.assign(AbortSignal, { any });

/** Keeps pointer, focus and keys from whatever is marked as inert. */
function keepInert() {
  const style = document.createElement('style');
  style.textContent = '[inert], [inert] * { pointer-events: none !important; }';
  document.head.append(style);
  const refuse = (event: Event) => {
    const { target } = event;
    if (!(target instanceof HTMLElement) || !target.closest('[inert]')) return;
    event.preventDefault();
    target.blur();
  };
  for (const type of ['focusin', 'keydown', 'beforeinput']) {
    window.addEventListener(type, refuse, true);
  }
}
if (!('inert' in HTMLElement.prototype)) keepInert();
