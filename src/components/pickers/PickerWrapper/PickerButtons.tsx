import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { colors, font } from '@/components/tokens';
import { i18nKeys } from '@/i18n';

interface PickerButtonsProps {
  onOk: () => void;
  onCancel: () => void;
}

export function PickerButtons({ onOk, onCancel }: PickerButtonsProps) {
  return (
    <View style={styles.buttons}>
      <Button
        containerStyle={styles.button}
        onPress={onCancel}
        theme={cancelTheme}
        title={i18nKeys.QK_CANCEL}
        titleStyle={styles.cancel}
      />
      <Button
        containerStyle={styles.button}
        onPress={onOk}
        title={i18nKeys.QK_OK}
        titleStyle={styles.ok}
      />
    </View>
  );
}

const cancelTheme = { backgroundColor: colors.background.lightGrey };

const styles = StyleSheet.create({
  buttons: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 8,
    paddingHorizontal: 16,
  },
  button: { flexShrink: 1, width: 120, minHeight: 40 },
  cancel: { color: colors.text.primary },
  ok: { fontSize: font.size.m + 1, fontWeight: font.weight.bold },
});
