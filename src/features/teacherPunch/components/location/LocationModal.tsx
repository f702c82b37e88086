import { StyleSheet } from 'react-native';
import { Button } from '@/components/Button';
import { teacherPunch } from '@/components/drawings/teacherPunch';
import { type Coordinate, getLatitudeCorrespondingToKm, MapView, Marker } from '@/components/map';
import { Overlay } from '@/components/Overlay';
import { Text } from '@/components/Text';
import { font } from '@/components/tokens';
import { i18nKeys } from '@/i18n';

interface LocationModalProps {
  isVisible: boolean;
  onClose: () => void;
  punchActionName: string;
  location: Coordinate;
}

export const LocationModal = ({
  isVisible,
  onClose,
  punchActionName,
  location,
}: LocationModalProps) => (
  <Overlay isVisible={isVisible} onBackdropPress={onClose} overlayStyle={styles.card}>
    <Text accessibilityRole="header" style={styles.title}>
      {punchActionName}
    </Text>
    <LocationMap location={location} />
    <Button containerStyle={styles.close} onPress={onClose} title={i18nKeys.QK_CLOSE} />
  </Overlay>
);

const SPAN = getLatitudeCorrespondingToKm(2);

const LocationMap = ({ location }: Pick<LocationModalProps, 'location'>) => (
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

const styles = StyleSheet.create({
  card: { width: '90%', height: '60%', padding: 0, overflow: 'hidden' },
  title: { padding: 12, fontSize: font.size.xl, textAlign: 'center' },
  map: { flex: 1 },
  close: { alignSelf: 'center', width: 100, minHeight: 44, marginVertical: 10 },
});
