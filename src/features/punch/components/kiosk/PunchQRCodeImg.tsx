import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useOrientationChange } from '@/core/hooks';
import { i18nKeys, useTranslate } from '@/i18n';
import { SvgPicture } from '@/platform/svgPicture';
import { usePunchQrCode } from './usePunchQrCode';

/** Keeps its place free until there is a code. */
export function PunchQRCodeImg({ style }: { style?: StyleProp<ViewStyle> }) {
  const translate = useTranslate();
  const { width, height } = useOrientationChange();
  const qrCode = usePunchQrCode();
  const side = 0.6 * Math.min(width, height);
  return (
    <View style={[{ width: side, height: side }, style]}>
      {qrCode && (
        <SvgPicture
          label={translate(i18nKeys.PUNCH_QRCODE)}
          style={styles.picture}
          svg={qrCode.image}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ picture: { width: '100%', height: '100%' } });
