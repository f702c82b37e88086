import { Pressable, StyleSheet } from 'react-native';
import { type GlyphName, Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { useIsWide } from '@/components/useIsWide';
import { mergeStyleSheet, PunchLargeFontSize, useResponsiveStyles } from '@/features/station';
import { useTranslate } from '@/i18n';

interface MethodButtonProps {
  icon: GlyphName;
  title: string;
  onPress: () => void;
}

export function MethodButton({ icon, title, onPress }: MethodButtonProps) {
  const translate = useTranslate();
  const styles = useResponsiveStyles({ normal, large });
  const isWide = useIsWide();
  return (
    <Pressable
      accessibilityLabel={translate(title)}
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <Text maxFontSizeMultiplier={font.maxTileScale} style={styles.title}>
        {title}
      </Text>
      <Icon color="white" name={icon} size={isWide ? PunchLargeFontSize.methodIcon : 26} />
    </Pressable>
  );
}

const normal = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    width: 80,
    aspectRatio: 1,
    borderRadius: 16,
    backgroundColor: colors.background.primaryBlue,
  },
  pressed: { backgroundColor: colors.background.secondaryBlue },
  title: { color: 'white', fontSize: font.size.m, fontWeight: font.weight.bold },
});
const large = mergeStyleSheet([
  normal,
  {
    button: { gap: 12, width: 160, borderRadius: 24 },
    title: { fontSize: PunchLargeFontSize.xxxl },
  },
]);
