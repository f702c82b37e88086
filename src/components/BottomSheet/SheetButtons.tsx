import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { colors } from '@/components/tokens';
import { i18nKeys } from '@/i18n';

export interface SheetButtonsProps {
  onOk: () => void;
  onClose: () => void;
  okText?: string;
  closeText?: string;
  /** Of OK only. */
  disabled?: boolean;
  /** Nothing can be pressed meanwhile. */
  loading?: boolean;
}

/** The pill of a choice that counts only after OK. */
export const SheetButtons = ({
  onOk,
  onClose,
  okText = i18nKeys.QK_OK,
  closeText = i18nKeys.QK_CANCEL,
  disabled = false,
  loading = false,
}: SheetButtonsProps) => (
  <View style={styles.bar}>
    <View style={styles.pill}>
      <Button
        containerStyle={[styles.button, styles.close]}
        disabled={loading}
        onPress={onClose}
        title={closeText}
        titleStyle={styles.closeTitle}
        type="clear"
      />
      <Button
        containerStyle={styles.button}
        disabled={disabled}
        loading={loading}
        onPress={onOk}
        title={okText}
      />
    </View>
  </View>
);

const styles = StyleSheet.create({
  bar: {
    paddingVertical: 12,
    borderTopWidth: 1,
    borderTopColor: colors.line.secondary,
  },
  pill: {
    alignSelf: 'center',
    flexDirection: 'row',
    width: '90%',
    maxWidth: 480,
    borderRadius: 50,
    overflow: 'hidden',
  },
  button: { flex: 1, minHeight: 44, borderRadius: 0 },
  close: { backgroundColor: colors.background.blueItem },
  closeTitle: { color: colors.text.secondary },
});
