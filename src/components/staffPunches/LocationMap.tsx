import { StyleSheet } from 'react-native';
import { teacherPunch } from '@/components/drawings/teacherPunch';
import { type Coordinate, getLatitudeCorrespondingToKm, MapView, Marker } from '@/components/map';

const SPAN = getLatitudeCorrespondingToKm(2);

export const LocationMap = ({ location }: { location: Coordinate }) => (
  <MapView
    initialRegion={{ ...location, latitudeDelta: SPAN, longitudeDelta: SPAN }}
    style={styles.map}
    toolbarEnabled={false}
  >
    <Marker coordinate={location}>
      <teacherPunch.map_location height={40} width={40} />
    </Marker>
  </MapView>
);

const styles = StyleSheet.create({ map: { flex: 1 } });
