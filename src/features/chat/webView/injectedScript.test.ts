import { runInNewContext } from 'node:vm';
import { iosInjectedScript } from './injectedScript';

type Listener = (event: object) => void;

/** Touches a page in which the script has run, and counts the menus that open. */
function touch(tagName: string, moves: number[], duration: number) {
  const listeners: Record<string, Listener> = {};
  const menus: object[] = [];
  const target = { tagName, dispatchEvent: (event: object) => menus.push(event) };
  const document = {
    createElement: () => ({}),
    head: { appendChild: () => undefined },
    addEventListener: (name: string, listener: Listener) => (listeners[name] = listener),
  };
  class MouseEvent {
    constructor(type: string, init: object) {
      Object.assign(this, { type, init });
    }
  }
  runInNewContext(iosInjectedScript, {
    document,
    window: {},
    MouseEvent,
    setTimeout,
    clearTimeout,
  });
  const at = (x: number) => ({ target, touches: [{ clientX: x, clientY: 20 }] });
  listeners['touchstart']?.(at(10));
  for (const x of moves) listeners['touchmove']?.(at(x));
  jest.advanceTimersByTime(duration);
  listeners['touchend']?.({ target, touches: [] });
  jest.advanceTimersByTime(1000);
  return menus;
}

beforeEach(() => jest.useFakeTimers());

test('a long press opens the menu of a message at the finger', () => {
  expect(touch('DIV', [20], 500)).toMatchObject([
    { type: 'contextmenu', init: { bubbles: true, cancelable: true, clientX: 10, clientY: 20 } },
  ]);
});

test.each<[string, string, number[], number]>([
  ['a tap', 'DIV', [], 499],
  ['a moving finger', 'DIV', [21], 500],
  ['a press in a text field', 'TEXTAREA', [], 500],
])('%s opens none', (_, tagName, moves, duration) => {
  expect(touch(tagName, moves, duration)).toEqual([]);
});
