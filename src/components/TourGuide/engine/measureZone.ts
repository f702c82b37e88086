import type { ComponentRef, RefObject } from 'react';
import type { View } from 'react-native';
import type { ScreenRect } from './types';

/** A zone that has gone, or never comes, is given up. */
const FRAME_LIMIT = 120;

const nextFrame = () => new Promise((resolve) => requestAnimationFrame(resolve));

export async function measureZone(
  wrapper: RefObject<ComponentRef<typeof View> | null>,
  borderRadius = 0,
): Promise<ScreenRect | undefined> {
  for (let frame = 0; frame < FRAME_LIMIT; frame += 1) {
    await nextFrame();
    const view = wrapper.current;
    if (view) {
      return new Promise((resolve) => {
        view.measureInWindow((x, y, width, height) =>
          resolve({ x: x + borderRadius, y, width: width - 2 * borderRadius, height }),
        );
      });
    }
  }
  return undefined;
}
