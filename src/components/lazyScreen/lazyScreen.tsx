import { type ComponentType, Suspense, useLayoutEffect, useState } from 'react';
import { CodeMissing, ScreenBoundary } from './ScreenBoundary';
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
  let loaded: ComponentType | undefined;

  // Done by hand, since `lazy` keeps a placeholder up for 300 ms, however soon the code is there.
  function Loader() {
    const [Screen, setScreen] = useState(() => loaded);
    useLayoutEffect(() => {
      if (Screen) return;
      load().then(
        (component) => {
          loaded = component;
          setScreen(() => component);
        },
        (error: unknown) =>
          setScreen(() => {
            throw new CodeMissing(String(error));
          }),
      );
    }, [Screen]);
    return Screen ? <Screen /> : <Placeholder />;
  }

  return function LazyScreen() {
    return (
      <ScreenBoundary>
        <Suspense fallback={<Placeholder />}>
          <Loader />
        </Suspense>
      </ScreenBoundary>
    );
  };
}
