import { StyleSheet, View } from 'react-native';
import { useOrientationChange } from '@/core/hooks';
import { DateTime, mergeStyleSheet, useResponsiveStyles } from '@/features/station';
import { kioskCard } from './kioskCard';
import { PunchQRCodeImg } from './PunchQRCodeImg';

/** A phone on its side has no room for the clock above the code. */
const LOW = 480;

/** What parents scan with their own app. */
export function PunchQRCode() {
  const styles = useResponsiveStyles({ normal, large });
  const isLow = useOrientationChange().height < LOW;
  return (
    <View style={[styles.panel, isLow && low.panel]}>
      <View style={[kioskCard, styles.card, isLow && low.card]}>
        <DateTime />
        <PunchQRCodeImg style={[styles.picture, isLow && low.picture]} />
      </View>
    </View>
  );
}

const normal = StyleSheet.create({
  panel: { flex: 1, alignItems: 'center', padding: 16 },
  card: { alignItems: 'center', width: '100%', maxWidth: 480, paddingVertical: 24 },
  picture: { marginTop: 12 },
});
const large = mergeStyleSheet([
  normal,
  {
    // Leaves the round buttons their row: beside an upright card there is no room for them.
    panel: { paddingTop: 74, paddingBottom: 20 },
    card: { flex: 1, maxWidth: 640 },
    picture: { flexShrink: 1, marginTop: 'auto', marginBottom: 'auto' },
  },
]);
const low = StyleSheet.create({
  panel: { paddingTop: 16, paddingBottom: 16 },
  card: { flexDirection: 'row', justifyContent: 'space-evenly', maxWidth: 540 },
  picture: { marginTop: 0, marginBottom: 0 },
});
