import { StyleSheet, TouchableOpacity, type StyleProp, type TextStyle } from 'react-native';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { Icon, type GlyphName } from '@/components/Icon';
import { font } from '@/components/tokens';
import { useTranslate } from '@/i18n';
import { SCREEN_HEADER_HEIGHT } from './size';

export interface HeaderIconProps {
  name: GlyphName;
  onPress?: () => void;
  /** A text key or text. */
  accessibilityLabel?: string;
  loading?: boolean;
  disabled?: boolean;
  style?: StyleProp<TextStyle>;
}

const look = { color: 'white', size: font.size.headerIcon };

export function HeaderIcon({
  name,
  onPress,
  accessibilityLabel,
  loading = false,
  disabled = false,
  style,
}: HeaderIconProps) {
  const translate = useTranslate();
  const glyphStyle = [styles.glyph, disabled && styles.disabled, style];
  if (loading) return <ActivityIndicator {...look} style={[styles.button, glyphStyle]} />;
  return (
    <TouchableOpacity
      accessibilityLabel={translate(accessibilityLabel)}
      accessibilityRole="button"
      activeOpacity={0.8}
      disabled={disabled}
      onPress={onPress}
      style={styles.button}
    >
      <Icon {...look} name={name} style={glyphStyle} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  // As wide as a finger, so that neighbours do not take each other's presses.
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: SCREEN_HEADER_HEIGHT,
    height: SCREEN_HEADER_HEIGHT,
    borderRadius: 8,
  },
  glyph: { paddingHorizontal: 7, lineHeight: SCREEN_HEADER_HEIGHT - 4 },
  disabled: { opacity: 0.7 },
});
