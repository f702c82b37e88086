import { type ComponentType, lazy, Suspense, useState } from 'react';
import { ScreenBoundary } from './ScreenBoundary';
import { ScreenPlaceholder } from './ScreenPlaceholder';

/**
 * A screen whose code is fetched when it is first opened. When that fails, or the screen breaks,
 * the user can try again without losing the screens below it.
 */
export function lazyScreen(
  load: () => Promise<ComponentType>,
  /** For screens that look unlike the others. */
  Placeholder: ComponentType = ScreenPlaceholder,
): ComponentType {
  const create = () => lazy(async () => ({ default: await load() }));
  let shared = create();

  return function LazyScreen() {
    const [Screen, setScreen] = useState<typeof shared>(() => shared);
    function retry() {
      shared = create();
      setScreen(() => shared);
    }
    return (
      <ScreenBoundary onRetry={retry}>
        <Suspense fallback={<Placeholder />}>
          <Screen />
        </Suspense>
      </ScreenBoundary>
    );
  };
}
