import { useState } from 'react';
import { Animated } from 'react-native';
import type { CardScaleOptions } from './cardScaleOptions';

/** Takes the style of `useCardScale`. */
export const ScaledView = Animated.View;

/** Makes the cards beside the middle a little smaller, as the list moves. */
export function useCardScale({ width, start, onScroll }: CardScaleOptions) {
  const [offset] = useState(() => new Animated.Value(start));
  return {
    onScroll: Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], {
      listener: onScroll,
      useNativeDriver: true,
    }),
    getStyle(index: number) {
      const scale = offset.interpolate({
        inputRange: [width * (index - 1), width * index, width * (index + 1)],
        outputRange: [0.95, 1, 0.95],
        extrapolate: 'clamp',
      });
      return { transform: [{ scale }] };
    },
  };
}
