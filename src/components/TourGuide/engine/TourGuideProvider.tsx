import { useEffect, useState, useSyncExternalStore, type PropsWithChildren } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { createTours, DEFAULT_TOUR_KEY, type Tours } from './createTours';
import { TourGuideContext } from './TourGuideContext';
import { TourOverlay } from './TourOverlay';
import type { OverlaySettings } from './types';

export interface TourGuideProviderProps extends PropsWithChildren<OverlaySettings> {
  wrapperStyle?: StyleProp<ViewStyle>;
  /** Moves every highlight down. */
  verticalOffset?: number;
  /** A tour that starts by itself; true stands for the tour without a key. */
  startAtMount?: boolean | string;
}

/** Serves every tour of the app; once, around everything. */
export function TourGuideProvider({
  children,
  wrapperStyle,
  startAtMount = false,
  ...overlay
}: TourGuideProviderProps) {
  const [tours] = useState(createTours);
  return (
    <TourGuideContext value={tours.operations}>
      <View style={[styles.root, wrapperStyle]}>
        {children}
        {startAtMount !== false && (
          <StartAtMount
            tours={tours}
            tourKey={startAtMount === true ? DEFAULT_TOUR_KEY : startAtMount}
          />
        )}
        <TourOverlay tours={tours} {...overlay} />
      </View>
    </TourGuideContext>
  );
}

/** After the zones have been drawn, and again whenever another tour becomes the current one. */
function StartAtMount({ tours, tourKey }: { tours: Tours; tourKey: string }) {
  const current = useSyncExternalStore(tours.shown.subscribe, () => tours.shown.get().tourKey);
  useEffect(() => {
    if (tours.operations.canStart(current)) tours.operations.start(tourKey);
  }, [tours, current, tourKey]);
  return null;
}

const styles = StyleSheet.create({ root: { flex: 1 } });
