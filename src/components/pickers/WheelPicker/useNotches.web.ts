import { useEffect, type RefObject } from 'react';

/** What a touch pad sends at once is smaller than the notch of a wheel. */
const MIN_NOTCH = 50;

/** Turns by one row for each notch of the mouse wheel, which would scroll over two or three. */
export function useNotches(ref: RefObject<unknown>, turn: (distance: number) => void) {
  useEffect(() => {
    const element = ref.current;
    if (!(element instanceof HTMLElement)) return undefined;
    const onWheel = (event: WheelEvent) => {
      if (Math.abs(event.deltaY) < MIN_NOTCH) return;
      event.preventDefault();
      turn(Math.sign(event.deltaY));
    };
    element.addEventListener('wheel', onWheel, { passive: false });
    return () => element.removeEventListener('wheel', onWheel);
  }, [ref, turn]);
}
