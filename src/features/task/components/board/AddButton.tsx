import { Pressable, StyleSheet } from 'react-native';
import { Icon } from '@/components/Icon';
import { colors, shadow } from '@/components/tokens';
import { useNavigation } from '@/core/navigation';
import { i18nKeys, useTranslate } from '@/i18n';

/** Writes a new task; floats over the lists. */
export function AddButton() {
  const translate = useTranslate();
  const navigation = useNavigation();
  return (
    <Pressable
      accessibilityLabel={translate(i18nKeys.TASK_TITLE_CREATE_NOTIFY)}
      accessibilityRole="button"
      onPress={() => navigation.navigate('taskUpsert')}
      style={({ pressed }) => [styles.button, shadow, pressed && styles.pressed]}
    >
      <Icon color={colors.icon.inverse} name="zp-add" size={28} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: 16,
    bottom: 12,
    alignItems: 'center',
    justifyContent: 'center',
    width: 54,
    height: 54,
    borderRadius: 27,
    backgroundColor: colors.ui.primary,
  },
  pressed: { backgroundColor: colors.background.secondaryBlue },
});
