import { isIos } from '@/core/appInfo';

const withoutSelection = `
  var style = document.createElement('style');
  style.textContent = '* { -webkit-user-select: none; user-select: none; } '
    + 'input, textarea { -webkit-user-select: text !important; user-select: text !important; }';
  document.head.appendChild(style);`;

const withContextMenu = `
  var timer, target, start;
  function forget() {
    if (!timer) return;
    clearTimeout(timer);
    timer = target = undefined;
  }
  function listen(name, listener) {
    document.addEventListener(name, listener, { passive: true });
  }
  listen('touchstart', function (event) {
    if (/^(INPUT|TEXTAREA)$/.test(event.target.tagName)) return;
    forget();
    target = event.target;
    start = { clientX: event.touches[0].clientX, clientY: event.touches[0].clientY };
    timer = setTimeout(function () {
      timer = undefined;
      if (!target) return;
      target.dispatchEvent(new MouseEvent('contextmenu', {
        bubbles: true, cancelable: true, view: window,
        clientX: start.clientX, clientY: start.clientY,
      }));
    }, 500);
  });
  listen('touchmove', function (event) {
    var touch = event.touches[0];
    if (!touch || !start) return;
    var distance = Math.max(
      Math.abs(touch.clientX - start.clientX), Math.abs(touch.clientY - start.clientY)
    );
    if (distance > 10) forget();
  });
  listen('touchend', forget);
  listen('touchcancel', forget);`;

const wrap = (script: string) => `(function () {${script}
})();
true;`;

const androidInjectedScript = wrap(withoutSelection);

/** A long press on iOS opens no context menu of the page by itself. */
export const iosInjectedScript = wrap(withoutSelection + withContextMenu);

/** Runs after every load of the chat page. */
export const injectedScript = isIos ? iosInjectedScript : androidInjectedScript;
