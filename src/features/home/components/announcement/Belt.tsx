import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { type BeltProps, getDuration, START_DELAY } from './scrolling';

/** Runs to the left over a distance and begins anew, without end. */
export function Belt({ distance, children }: BeltProps) {
  const [translateX] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (distance === 0) return undefined;
    const round = Animated.timing(translateX, {
      toValue: -distance,
      duration: getDuration(distance),
      easing: Easing.linear,
      isInteraction: false,
      useNativeDriver: true,
    });
    const start = setTimeout(() => Animated.loop(round).start(), START_DELAY);
    return () => {
      clearTimeout(start);
      round.stop();
      translateX.setValue(0);
    };
  }, [distance, translateX]);

  return (
    <Animated.View style={{ flexDirection: 'row', transform: [{ translateX }] }}>
      {children}
    </Animated.View>
  );
}
