import {
  type ComponentRef,
  type RefObject,
  use,
  useEffect,
  useRef,
  type PropsWithChildren,
} from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { DEFAULT_TOUR_KEY } from './createTours';
import { TourGuideContext } from './TourGuideContext';
import type { ScreenRect, ZoneLook } from './types';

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

export interface TourGuideZoneProps extends PropsWithChildren<ZoneLook> {
  /** The tour visits its zones in the order of their numbers. */
  zone: number;
  tourKey?: string;
  /** What the tooltip says. */
  text?: string;
  active?: boolean;
  /** Brings the zone on screen before it is measured. */
  moveIntoView?: () => unknown;
  style?: StyleProp<ViewStyle>;
}

/** Makes what it wraps a step of a tour. */
export const TourGuideZone = ({ active = true, ...props }: TourGuideZoneProps) =>
  active ? <ActiveZone {...props} /> : props.children;

function ActiveZone({
  zone,
  tourKey = DEFAULT_TOUR_KEY,
  text = `Zone ${zone}`,
  style,
  children,
  ...settings
}: Omit<TourGuideZoneProps, 'active'>) {
  const { registerStep, unregisterStep } = use(TourGuideContext);
  const wrapper = useRef<ComponentRef<typeof View>>(null);

  // With each redraw, so that the tour always has the latest settings.
  useEffect(() => {
    const name = String(zone);
    const target = { measure: () => measureZone(wrapper, settings.borderRadius) };
    registerStep?.(tourKey, { ...settings, name, order: zone, text, target, wrapper });
    return () => unregisterStep?.(tourKey, name);
  });

  return (
    <View ref={wrapper} collapsable={false} style={style}>
      {children}
    </View>
  );
}
