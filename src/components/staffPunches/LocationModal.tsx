import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { lazyPart } from '@/components/lazyScreen';
import type { Coordinate } from '@/components/map';
import { Overlay } from '@/components/Overlay';
import { Text } from '@/components/Text';
import { font } from '@/components/tokens';
import { i18nKeys } from '@/i18n';

const LocationMap = lazyPart(() => import('./LocationMap').then((it) => it.LocationMap));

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
    <View style={styles.map}>
      <LocationMap location={location} />
    </View>
    <Button containerStyle={styles.close} onPress={onClose} title={i18nKeys.QK_CLOSE} />
  </Overlay>
);

const styles = StyleSheet.create({
  card: { width: '90%', height: '60%', padding: 0, overflow: 'hidden' },
  title: { padding: 12, fontSize: font.size.xl, textAlign: 'center' },
  map: { flex: 1 },
  close: { alignSelf: 'center', width: 100, minHeight: 44, marginVertical: 10 },
});
