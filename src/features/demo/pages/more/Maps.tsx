import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/components/Button';
import { bus } from '@/components/drawings/bus';
import { MapView, Marker, MarkerView } from '@/components/map';
import { colors, font } from '@/components/tokens';
import { DemoPage } from '../../components/DemoPage';

const stations = [
  { name: 'ひだまり園', latitude: 35.6812, longitude: 139.7671 },
  { name: '公園前', latitude: 35.6851, longitude: 139.7744 },
  { name: '図書館前', latitude: 35.6925, longitude: 139.7808 },
  { name: '川沿い団地', latitude: 35.7058, longitude: 139.7993 },
];

/** A bus that goes from station to station, while the map follows. */
export function Maps() {
  const [stop, setStop] = useState(0);
  const places = stations.slice(stop, stop + 1);
  return (
    <DemoPage bodyStyle={styles.page} isScrolling={false} isWide title="MapView">
      <Button
        containerStyle={styles.button}
        onPress={() => setStop((last) => (last + 1) % stations.length)}
        title="次の停留所へ"
      />
      <MapView elementsAutoFitted={places} showsUserLocation style={styles.map}>
        {stations.map(({ name, ...coordinate }, index) => (
          <Marker coordinate={coordinate} key={name} name={name} zIndex={index}>
            <bus.busStationMarker height={40} width={40} />
          </Marker>
        ))}
        <Marker coordinate={places[0]} name="もも号" zIndex={stations.length}>
          <MarkerView
            icon={<bus.car height={35} width={35} />}
            label="もも号"
            labelContainerStyle={styles.label}
            labelStyle={styles.labelText}
          />
        </Marker>
      </MapView>
    </DemoPage>
  );
}

const styles = StyleSheet.create({
  page: { padding: 0, paddingTop: 15 },
  button: { marginHorizontal: 15 },
  map: { flex: 1 },
  label: {
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 4,
    backgroundColor: colors.background.primary,
  },
  labelText: { fontSize: font.size.s },
});
