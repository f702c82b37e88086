import type { Ref } from 'react';
import { StyleSheet } from 'react-native';
import { EmptyListLegacy } from '@/components/EmptyList';
import type { StationWithArrivalTime } from '../../../types';
import { LocationBackground } from '../LocationBackground';
import { type LocatedMapHandle, MapView } from './MapView';

interface TravelMapTabProps {
  busName?: string;
  stationList?: readonly StationWithArrivalTime[];
  isLocating?: boolean;
  mapRef: Ref<LocatedMapHandle>;
  onMapReadied: () => void;
}

export function TravelMapTab({
  busName = '',
  stationList,
  isLocating = true,
  mapRef,
  onMapReadied,
}: TravelMapTabProps) {
  if (!isLocating) return <EmptyListLegacy />;
  return (
    <LocationBackground>
      <MapView
        ref={mapRef}
        busName={busName}
        onMapReadied={onMapReadied}
        stationList={stationList}
        style={styles.map}
      />
    </LocationBackground>
  );
}

const styles = StyleSheet.create({ map: { flex: 1 } });
