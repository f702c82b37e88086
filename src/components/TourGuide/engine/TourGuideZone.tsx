import { use, useEffect, useRef, type ComponentRef, type PropsWithChildren } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { DEFAULT_TOUR_KEY } from './createTours';
import { measureZone } from './measureZone';
import { TourGuideContext } from './TourGuideContext';
import type { ZoneLook } from './types';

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
