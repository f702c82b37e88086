import { StyleSheet, View } from 'react-native';
import type { WebStyle } from '@/components/webStyle';
import type { CardScaleOptions } from './cardScaleOptions';

/** An animated view would drop the keyframes. */
export const ScaledView = View;

/** Other browsers would show the beginning of the animation for good. */
const canScale = CSS.supports('animation-timeline', 'view()');

/** The browser ties an animation to the place of a card in the list, without work for the page. */
export function useCardScale({ width, onScroll }: CardScaleOptions) {
  const range: WebStyle = { animationRange: `calc(50% - ${width}px) calc(50% + ${width}px)` };
  return { onScroll, getStyle: (_index: number) => canScale && [styles.scaled, range] };
}

const scaled: WebStyle = {
  animationKeyframes: {
    from: { transform: 'scale(0.95)' },
    '50%': { transform: 'scale(1)' },
    to: { transform: 'scale(0.95)' },
  },
  animationDuration: 'auto',
  animationFillMode: 'both',
  animationTimingFunction: 'linear',
  animationTimeline: 'view(inline)',
};
const styles = StyleSheet.create({ scaled });
