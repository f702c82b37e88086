import { StyleSheet, View } from 'react-native';
import { type GlyphName, Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';

interface BannerProps {
  icon: GlyphName;
  message: string;
  backgroundColor: string;
  /** Between the glyph and the text. */
  gap: number;
  opacity?: number;
}

/** A message across the bottom of the camera. */
export const Banner = ({ icon, message, backgroundColor, gap, opacity }: BannerProps) => (
  <View accessibilityLiveRegion="polite" style={[styles.bar, { gap, backgroundColor, opacity }]}>
    <Icon color={colors.icon.inverse} name={icon} size={font.size.xl} />
    <Text adjustsFontSizeToFit numberOfLines={3} style={styles.message}>
      {message}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    height: 50,
    paddingHorizontal: 16,
  },
  message: { flexShrink: 1, color: colors.text.inverse, lineHeight: font.size.m * 1.2 },
});
