import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { bus } from '@/components/drawings/bus';
import { AppLang, i18nKeys, useLang, useTranslate } from '@/i18n';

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
  const translate = useTranslate();
  const Picture = useLang() === AppLang.EN ? bus.not_sharing_geo_en : bus.not_sharing_geo_jp;
  return (
    <Picture accessibilityLabel={translate(i18nKeys.BUS_RUNNING)} height={height} width={width} />
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
