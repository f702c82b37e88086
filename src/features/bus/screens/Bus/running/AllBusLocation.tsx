import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SceneProps } from '../../../components/TabViewForMapMemoryLeak';
import { useBusesWithStationsQuery } from '../../../queries';
import type { SchoolBus } from '../../../types';
import { BusSelector } from './BusSelector';
import { getSelectedBuses } from './getSelectedBuses';
import { LocationMap } from './LocationMap';
import { NoBusSharingGeo } from './NoBusSharingGeo';
import { useAlertWhenEndSharing } from './useAlertWhenEndSharing';
import { useAllBusGeo } from './useAllBusGeo';

const none: [] = [];

/** Where the buses are that share their position. */
export function AllBusLocation({ isActiveTab }: SceneProps) {
  const [ticked, setTicked] = useState<SchoolBus[]>([]);
  const { data: buses = none, isFetching, refetch } = useBusesWithStationsQuery();
  const chosen = ticked.length > 0 ? ticked : buses;
  const sharing = useAllBusGeo(isActiveTab);
  const shown = getSelectedBuses(chosen, sharing, ({ busId }) => busId);
  const [bus, ...others] = chosen;
  useAlertWhenEndSharing(sharing, chosen, isActiveTab);
  return (
    <View style={styles.fill}>
      <BusSelector
        dataList={buses}
        isFetching={isFetching}
        isSharingIds={sharing.map(({ busId }) => busId)}
        onChange={setTicked}
        refetch={refetch}
        selected={chosen}
      />
      {shown.length > 0 ? (
        <LocationMap
          busGeoList={shown}
          clubBusStations={others.length === 0 ? bus?.clubBusStation : undefined}
          style={styles.fill}
        />
      ) : (
        <NoBusSharingGeo />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
