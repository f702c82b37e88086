import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { LINE_COLOR, lineStyle } from './lineStyle';
import type { ReloadLineProps } from './types';

/** Brightens and fades in its place, which nobody who wants less motion minds. */
export function ReloadLine({ label }: ReloadLineProps) {
  const [opacity] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const turn = (toValue: number) =>
      Animated.timing(opacity, {
        toValue,
        duration: 800,
        isInteraction: false,
        useNativeDriver: true,
      });
    // What is there in a moment does not flash, since it begins dark.
    const breath = Animated.loop(Animated.sequence([turn(1), turn(0)]));
    breath.start();
    return () => breath.stop();
  }, [opacity]);

  return (
    <Animated.View
      accessibilityLabel={label}
      role="status"
      style={[lineStyle, { backgroundColor: LINE_COLOR, opacity }]}
    />
  );
}
