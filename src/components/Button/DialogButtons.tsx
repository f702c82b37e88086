import { StyleSheet, View } from 'react-native';
import { i18nKeys } from '@/i18n';
import { Button } from './Button';

interface DialogButtonsProps {
  onCancel: () => void;
  onOk: () => void;
  /** Of OK only. */
  disabled?: boolean;
  loading?: boolean;
  /** Whether the dialog can be given up, also while it is loading. */
  canCancel?: boolean;
}

/** The two ways out of a small dialog. */
export const DialogButtons = ({
  onCancel,
  onOk,
  disabled = false,
  loading = false,
  canCancel = !loading,
}: DialogButtonsProps) => (
  <View style={styles.buttons}>
    <Button
      containerStyle={styles.button}
      disabled={!canCancel}
      onPress={onCancel}
      title={i18nKeys.QK_CANCEL}
      type="outline"
    />
    <Button
      containerStyle={styles.button}
      disabled={disabled}
      loading={loading}
      onPress={onOk}
      title={i18nKeys.QK_OK}
    />
  </View>
);

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1, minHeight: 44 },
});
