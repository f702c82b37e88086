import { StyleSheet, TouchableOpacity, type StyleProp, type ViewStyle } from 'react-native';
import { Icon, type GlyphName } from '@/components/Icon';
import { useTranslate } from '@/i18n';

interface CornerButtonProps {
  icon: GlyphName;
  /** A text key. */
  label: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A control that stays in sight on top of any picture. */
export function CornerButton({ icon, label, onPress, style }: CornerButtonProps) {
  const translate = useTranslate();
  return (
    <TouchableOpacity
      accessibilityLabel={translate(label)}
      accessibilityRole="button"
      onPress={onPress}
      style={[styles.button, style]}
    >
      <Icon name={icon} size={30} color="white" />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    width: 48,
    height: 48,
    margin: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: 'rgba(0, 0, 0, 0.35)',
  },
});
