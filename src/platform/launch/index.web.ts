import { registerRootComponent } from 'expo';
import { reloadPage } from '../backKey/askBeforeUnload';
import { explainMissingCode, isOutdated } from '../browser/release';
import type { RegisterRoot, ReloadApp } from './types';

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
  explainMissingCode();
  const start = () => registerRootComponent(load());
  void fillGaps().then(start, start);
};

export const reloadApp: ReloadApp = async (confirm) => {
  // Without a connection the browser would put a page of its own in the app's place.
  if (!(await isOutdated())) throw new Error('There is no newer release.');
  reloadPage(confirm);
};
