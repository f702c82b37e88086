import { StyleSheet, View } from 'react-native';
import { DateTime } from '../../station/DateTime';
import { mergeStyleSheet, useResponsiveStyles } from '../../station/responsiveStyles';
import { kioskCard } from './kioskCard';
import { PunchQRCodeImg } from './PunchQRCodeImg';

/** What parents scan with their own app. */
export function PunchQRCode() {
  const styles = useResponsiveStyles({ normal, large });
  return (
    <View style={styles.panel}>
      <View style={[kioskCard, styles.card]}>
        <DateTime />
        <PunchQRCodeImg style={styles.picture} />
      </View>
    </View>
  );
}

const normal = StyleSheet.create({
  panel: { flex: 1, alignItems: 'center', padding: 20 },
  card: { alignItems: 'center', width: '100%', maxWidth: 480, paddingVertical: 24 },
  picture: { marginTop: 12 },
});
const large = mergeStyleSheet([
  normal,
  {
    panel: { padding: 32 },
    // Upright, the ground of the season stays in sight.
    card: { flex: 1, maxWidth: 640, maxHeight: 640, paddingVertical: 32 },
    picture: { flexShrink: 1 },
  },
]);
