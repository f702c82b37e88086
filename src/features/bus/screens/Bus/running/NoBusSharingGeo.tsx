import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { bus } from '@/components/drawings/bus';
import { notSharing } from '@/components/drawings/shapes/notSharing';
import { AppLang, useLang } from '@/i18n';

interface Size {
  width?: number | string;
  height?: number | string;
}

/** Stands in place of the map while no bus is on its way. */
export const NoBusSharingGeo = ({
  containerStyle,
  ...size
}: Size & { containerStyle?: StyleProp<ViewStyle> }) => (
  <View style={[styles.container, containerStyle]}>
    <NoBusSharingGeoIcon {...size} />
  </View>
);

export function NoBusSharingGeoIcon({ width = '50%', height = 260 }: Size) {
  const isEnglish = useLang() === AppLang.EN;
  const Picture = isEnglish ? bus.not_sharing_geo_en : bus.not_sharing_geo_jp;
  const lines = (isEnglish ? notSharing.text_en : notSharing.text_jp).shapes;
  return (
    <Picture
      accessibilityLabel={lines.map(({ text }) => text).join(isEnglish ? ' ' : '')}
      height={height}
      width={width}
    />
  );
}

const styles = StyleSheet.create({
  container: { alignItems: 'center' },
});
