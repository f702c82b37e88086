import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { bus as drawings } from '@/components/drawings/bus';
import { Icon } from '@/components/Icon';
import { DeviceMap, getRegionOfCoordinates, JapanRegion, Marker } from '@/components/map';
import { colors, shadow } from '@/components/tokens';
import { i18nKeys, useTranslate } from '@/i18n';
import type { Coordinate, MapHandle } from '@/platform/map/types';
import { hasPlace } from '../../../components/StationMarker';
import { getSquareCoordinates, moveable } from '../../../sharing/utils';
import type { StationWithArrivalTime } from '../../../types';
import { useLocationStationPosition } from '../locatedBus';
import { StationMarkers } from './StationMarkers';

export interface LocatedMapHandle {
  moveToPosition: (point?: Coordinate) => void;
}

interface MapViewProps {
  ref?: Ref<LocatedMapHandle>;
  busName: string;
  stationList?: readonly StationWithArrivalTime[];
  style?: StyleProp<ViewStyle>;
  /** The map has found the bus. */
  onMapReadied: () => void;
}

/** Half the side of the square in sight, in kilometres. */
const CIRCLE_RADIUS = 0.3;
const BUS_ICON_SIZE = 50;
/** A map that says it is ready still needs a moment. */
const READY_DELAY = 500;

/** Follows the shared bus, except while the teacher looks elsewhere. */
export function MapView({ ref, busName, stationList, style, onMapReadied }: MapViewProps) {
  const translate = useTranslate();
  const map = useRef<MapHandle>(null);
  const moves = useRef<{ regionChangeTime?: Date; regionChangeCompleteTime?: Date }>({});
  const hasFitted = useRef(false);
  const [isOpen, setIsOpen] = useState(false);
  const [isReady, setIsReady] = useState(false);
  const position = useLocationStationPosition();
  const bus = position && hasPlace(position) ? position : undefined;

  function moveToPosition(point?: Coordinate) {
    if (!point) return;
    const corners = getSquareCoordinates(CIRCLE_RADIUS, point.longitude, point.latitude);
    map.current?.showRegion(getRegionOfCoordinates(corners, 0));
  }
  useImperativeHandle(ref, () => ({ moveToPosition }));

  useEffect(() => {
    if (!isOpen) return undefined;
    const timer = setTimeout(() => setIsReady(true), READY_DELAY);
    return () => clearTimeout(timer);
  }, [isOpen]);

  const follow = useEffectEvent(() => {
    if (!bus) return;
    if (!hasFitted.current) {
      moveToPosition(bus);
      hasFitted.current = true;
      onMapReadied();
    } else if (moveable({ ...moves.current, currentTime: new Date() })) {
      moveToPosition(bus);
    }
  });
  useEffect(() => {
    if (isReady) follow();
  }, [isReady, bus?.latitude, bus?.longitude]);

  return (
    <View style={style}>
      <DeviceMap
        ref={map}
        accessibilityLabel={translate(i18nKeys.BUS_STATION_MAP_TAB_TEXT)}
        initialRegion={JapanRegion}
        onMapReady={() => {
          moveToPosition(bus);
          setIsOpen(true);
        }}
        onRegionChangeComplete={() => {
          moves.current.regionChangeCompleteTime = new Date();
        }}
        onRegionChangeStart={() => {
          moves.current.regionChangeTime = new Date();
        }}
        showsUserLocation={false}
        style={styles.map}
        toolbarEnabled={false}
      >
        {isReady && bus && (
          <>
            <Marker coordinate={bus} name={busName} zIndex={999}>
              <drawings.car height={BUS_ICON_SIZE} width={BUS_ICON_SIZE} />
            </Marker>
            <StationMarkers stationList={stationList} />
          </>
        )}
      </DeviceMap>
      <Pressable
        accessibilityLabel={translate(i18nKeys.QK_BUS)}
        accessibilityRole="button"
        hitSlop={3}
        onPress={() => moveToPosition(bus)}
        style={({ pressed }) => [styles.recentre, shadow, pressed && styles.pressed]}
      >
        <Icon color="#333" name="bus-location" size={22} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  map: { flex: 1 },
  recentre: {
    position: 'absolute',
    top: 10,
    right: 12,
    alignItems: 'center',
    justifyContent: 'center',
    width: 38,
    height: 38,
    borderRadius: 4,
    backgroundColor: colors.background.primary,
  },
  pressed: { backgroundColor: colors.background.blueItem },
});
