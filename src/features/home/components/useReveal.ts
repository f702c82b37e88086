import { useRef, type ComponentRef } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';

/** From the top of the page. */
export interface PageArea {
  y: number;
  height: number;
}

export type Reveal = (area: PageArea) => void;

/** Scrolls a page only as far from its start as it takes to show an area. */
export function useReveal() {
  const ref = useRef<ComponentRef<typeof ScrollView>>(null);
  const visibleHeight = useRef(0);
  const reveal: Reveal = ({ y, height }) =>
    ref.current?.scrollTo({
      x: 0,
      y: Math.max(0, y + height - visibleHeight.current),
      animated: false,
    });
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    visibleHeight.current = nativeEvent.layout.height;
  };
  return { reveal, scrollView: { ref, onLayout } };
}
