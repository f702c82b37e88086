import { StyleSheet, View } from 'react-native';
import { i18nKeys } from '@/i18n';
import { Button, type ButtonProps } from './Button';

interface DialogButtonsProps {
  onCancel: () => void;
  onOk: () => void;
  /** A text key. */
  okText?: string;
  okTheme?: ButtonProps['theme'];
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
  okText = i18nKeys.QK_OK,
  okTheme,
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
      theme={okTheme}
      title={okText}
    />
  </View>
);

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1, minHeight: 44 },
});
