import type { OtherTabs } from './types';

const channel = new BroadcastChannel('stored');

export const otherTabs: OtherTabs = {
  tell: () => channel.postMessage(null),
  listen(listener) {
    channel.addEventListener('message', () => listener());
    // A page that comes back from the browser's history has missed what was told meanwhile.
    addEventListener('pageshow', ({ persisted }) => {
      if (persisted) listener();
    });
  },
};
