import { registerRootComponent } from 'expo';
import type { RegisterRoot, ReloadApp } from './types';

/**
 * A reload starts the app anew. The steps that it took before would lead nowhere, so the back button
 * leaves it from where it came in. Browsers without this knowledge keep the steps.
 */
async function rewind() {
  const { navigation } = window;
  const first = navigation?.entries().find(({ sameDocument }) => sameDocument);
  if (!first || first.key === navigation.currentEntry?.key) return;
  await navigation.traverseTo(first.key).committed;
}

/** Asks for the newest of all that the app takes for granted: a browser that has these lacks nothing. */
async function fillGaps() {
  const isUpToDate =
    'any' in AbortSignal &&
    'canParse' in URL &&
    'union' in Set.prototype &&
    'withResolvers' in Promise;
  if (!isUpToDate) await import('../browser/olderBrowsers');
}

export const registerRoot: RegisterRoot = (load) => {
  const start = () => registerRootComponent(load());
  void Promise.allSettled([rewind(), fillGaps()]).then(start);
};

export const reloadApp: ReloadApp = async () => {
  // Without a connection the browser would put a page of its own in the app's place.
  const page = await fetch(window.location.href, { method: 'HEAD', cache: 'no-store' });
  if (page.ok) window.location.reload();
};
