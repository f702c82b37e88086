import { useEffect, useRef, type ComponentRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { type BeltProps, getDuration, START_DELAY } from './scrolling';

const wantsRest = () => matchMedia('(prefers-reduced-motion: reduce)').matches;

/** The browser moves it by itself, without work for the page. */
export function Belt({ distance, children }: BeltProps) {
  const view = useRef<ComponentRef<typeof View>>(null);

  useEffect(() => {
    const belt: unknown = view.current;
    if (distance === 0 || !(belt instanceof HTMLElement)) return undefined;
    // The repeated text is for the eyes only; the tab key must not find its links again.
    const repeated = belt.lastElementChild;
    if (repeated instanceof HTMLElement) repeated.inert = true;
    if (wantsRest()) return undefined;
    const run = belt.animate(
      { transform: ['none', `translateX(${-distance}px)`] },
      { delay: START_DELAY, duration: getDuration(distance), iterations: Infinity },
    );
    return () => run.cancel();
  }, [distance]);

  return (
    <View ref={view} style={styles.row}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
