import { type ComponentType, type ReactElement, Suspense, useLayoutEffect, useState } from 'react';
import { FailedScreen } from './FailedScreen';
import { CodeMissing, type FailedProps, ScreenBoundary } from './ScreenBoundary';
import { ScreenPlaceholder } from './ScreenPlaceholder';

const ignore = () => {};

export interface LazyScreen<Props> {
  (props: Props): ReactElement;
  /** Fetches the code before it is needed; what fails here is tried again when the screen opens. */
  preload: () => Promise<void>;
}

/**
 * A screen whose code is fetched when it is first opened. When that fails, or the screen breaks, the
 * user can try again without losing the screens below it.
 */
export function lazyScreen<Props extends object = object>(
  load: () => Promise<ComponentType<Props>>,
  /** For screens that look unlike the others. */
  Placeholder: ComponentType = ScreenPlaceholder,
  Failed: ComponentType<FailedProps> = FailedScreen,
): LazyScreen<Props> {
  let loaded: ComponentType<Props> | undefined;
  const fetchCode = async () => (loaded ??= await load());

  // Done by hand, since `lazy` keeps a placeholder up for 300 ms, however soon the code is there.
  function Loader(props: Props) {
    const [Screen, setScreen] = useState(() => loaded);
    useLayoutEffect(() => {
      if (Screen) return;
      fetchCode().then(
        (component) => setScreen(() => component),
        (error: unknown) =>
          setScreen(() => {
            throw new CodeMissing(String(error), { cause: error });
          }),
      );
    }, [Screen]);
    return Screen ? <Screen {...props} /> : <Placeholder />;
  }

  const LazyScreen = (props: Props) => (
    <ScreenBoundary Failed={Failed}>
      <Suspense fallback={<Placeholder />}>
        <Loader {...props} />
      </Suspense>
    </ScreenBoundary>
  );
  const preload = async () => {
    await fetchCode().catch(ignore);
  };
  return Object.assign(LazyScreen, { preload });
}
