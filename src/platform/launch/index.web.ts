import { registerRootComponent } from 'expo';
import type { RegisterRoot } from './types';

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

export const registerRoot: RegisterRoot = (load) => {
  const start = () => registerRootComponent(load());
  rewind().then(start, start);
};
