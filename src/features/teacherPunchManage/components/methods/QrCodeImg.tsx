import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { colors } from '@/components/tokens';
import { i18nKeys, useTranslate } from '@/i18n';
import { SvgPicture } from '@/platform/svgPicture';
import { useQrCode } from './useQrCode';

/** What staff scan with their own phones. */
export function QrCodeImg({ style }: { style?: StyleProp<ViewStyle> }) {
  const translate = useTranslate();
  const qrCode = useQrCode();
  return (
    <View style={[styles.place, style]}>
      {qrCode ? (
        <SvgPicture
          label={translate(i18nKeys.PUNCH_QRCODE)}
          style={styles.picture}
          svg={qrCode.image}
        />
      ) : (
        <ActivityIndicator color={colors.ui.primary} size="large" />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { alignItems: 'center', justifyContent: 'center', width: '100%', aspectRatio: 1 },
  picture: { width: '100%', height: '100%' },
});
