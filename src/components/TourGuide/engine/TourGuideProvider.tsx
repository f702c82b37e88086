import {
  useEffect,
  useEffectEvent,
  useState,
  useSyncExternalStore,
  type ComponentType,
  type PropsWithChildren,
} from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useAlertError } from '@/core/errors';
import { i18nKeys } from '@/i18n';
import { createTours, DEFAULT_TOUR_KEY, type Tours } from './createTours';
import { TourGuideContext } from './TourGuideContext';
import type { TourOverlayProps } from './TourOverlay';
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
        <LazyOverlay tours={tours} {...overlay} />
      </View>
    </TourGuideContext>
  );
}

/** What draws the tours comes with the first one: most days go by without any. */
function LazyOverlay(props: TourOverlayProps) {
  const { shown, operations } = props.tours;
  const isRunning = useSyncExternalStore(
    shown.subscribe,
    () => shown.get().currentStep !== undefined,
  );
  const [Overlay, setOverlay] = useState<ComponentType<TourOverlayProps>>();
  const alertError = useAlertError();
  const fail = useEffectEvent(() => {
    operations.stop();
    alertError({ defaultErrorMessage: i18nKeys.QK_NETWORK_ERROR });
  });
  useEffect(() => {
    if (!isRunning || Overlay) return;
    import('./TourOverlay').then(
      (room) => setOverlay(() => room.TourOverlay),
      () => fail(),
    );
  }, [isRunning, Overlay]);
  return Overlay ? <Overlay {...props} /> : null;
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
