import { useEffect, useRef } from 'react';

/** Runs the function after each drawing that has changed the list, but for the first drawing. */
export function useUpdate(update: () => void, dependencies: readonly unknown[]) {
  const drawn = useRef<readonly unknown[]>(undefined);
  useEffect(() => {
    const former = drawn.current;
    drawn.current = dependencies;
    if (former && dependencies.some((value, index) => !Object.is(value, former[index]))) update();
  });
}
