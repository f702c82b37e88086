import { Pressable, StyleSheet } from 'react-native';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { i18nKeys } from '@/i18n';

interface GuideButtonProps {
  isLast: boolean;
  onPress: () => void;
}

export const GuideButton = ({ isLast, onPress }: GuideButtonProps) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={({ pressed }) => [styles.button, pressed && styles.pressed]}
  >
    <Text style={styles.title}>
      {isLast ? i18nKeys.GUIDE_APP_INTRO_DONE : i18nKeys.GUIDE_APP_INTRO_NEXT}
    </Text>
  </Pressable>
);

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignSelf: 'center',
    justifyContent: 'center',
    width: '100%',
    maxWidth: 480,
    marginBottom: 20,
    paddingVertical: 10,
    borderRadius: 8,
    backgroundColor: colors.ui.primary,
    overflow: 'hidden',
  },
  pressed: { opacity: 0.8 },
  title: { color: colors.text.inverse, fontSize: font.size.xl, fontWeight: font.weight.bold },
});
