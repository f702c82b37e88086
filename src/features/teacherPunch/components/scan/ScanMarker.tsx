import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '@/components/Text';
import { colors } from '@/components/tokens';
import { useOrientationChange } from '@/core/hooks';
import { i18nKeys } from '@/i18n';
import { FlashLight } from './FlashLight';

interface ScanMarkerProps extends PropsWithChildren {
  flashlightOn: boolean;
  switchFlashlight: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Shows where to hold the code. */
export function ScanMarker({
  flashlightOn,
  switchFlashlight,
  containerStyle,
  children,
}: ScanMarkerProps) {
  const { width, height } = useOrientationChange();
  const side = 0.6 * Math.min(width, height);
  return (
    <View style={[styles.layer, height - side < LOW && styles.lowLayer, containerStyle]}>
      <Text style={styles.tip}>{i18nKeys.TEACHER_PUNCH_QR_CODE_SCAN_TIPS}</Text>
      <View style={[styles.frame, { width: side, height: side }]}>
        {children}
        <View style={[styles.corner, styles.topLeft]} />
        <View style={[styles.corner, styles.topRight]} />
        <View style={[styles.corner, styles.bottomLeft]} />
        <View style={[styles.corner, styles.bottomRight]} />
      </View>
      <FlashLight isOn={flashlightOn} onPress={switchFlashlight} />
    </View>
  );
}

const WIDTH = 6;
/** With less height beside the frame, tip and light would leave the screen. */
const LOW = 480;

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 100,
  },
  lowLayer: { justifyContent: 'space-evenly', paddingVertical: 0 },
  // Also to be read before a white wall.
  tip: {
    marginHorizontal: 16,
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 8,
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
    color: colors.text.inverse,
    textAlign: 'center',
  },
  frame: { alignItems: 'center', justifyContent: 'center' },
  corner: { position: 'absolute', width: 50, height: 50, borderColor: '#00FF00' },
  topLeft: { top: 0, left: 0, borderTopWidth: WIDTH, borderLeftWidth: WIDTH },
  topRight: { top: 0, right: 0, borderTopWidth: WIDTH, borderRightWidth: WIDTH },
  bottomLeft: { bottom: 0, left: 0, borderBottomWidth: WIDTH, borderLeftWidth: WIDTH },
  bottomRight: { right: 0, bottom: 0, borderRightWidth: WIDTH, borderBottomWidth: WIDTH },
});
