import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { i18nKeys } from '@/i18n';
import { Button, type ButtonProps } from './Button';

interface ButtonPairProps {
  onCancel: () => void;
  onOk: () => void;
  /** Text keys. */
  cancelText?: string;
  okText?: string;
  /** Fills the left button, which is only an outline otherwise. */
  cancelTheme?: ButtonProps['theme'];
  okTheme?: ButtonProps['theme'];
  /** Of OK only. */
  disabled?: boolean;
  loading?: boolean;
  /** Whether the left button can be pressed, also while the right one is loading. */
  canCancel?: boolean;
  /** For a bar of their own: its padding and ground. */
  style?: StyleProp<ViewStyle>;
}

/** The two ways out of a dialog or sheet: the one that gives up, and the one that goes on. */
export const ButtonPair = ({
  onCancel,
  onOk,
  cancelText = i18nKeys.QK_CANCEL,
  okText = i18nKeys.QK_OK,
  cancelTheme,
  okTheme,
  disabled = false,
  loading = false,
  canCancel = !loading,
  style,
}: ButtonPairProps) => (
  <View style={[styles.buttons, style]}>
    <Button
      containerStyle={styles.button}
      disabled={!canCancel}
      onPress={onCancel}
      theme={cancelTheme}
      title={cancelText}
      type={cancelTheme ? 'solid' : 'outline'}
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
