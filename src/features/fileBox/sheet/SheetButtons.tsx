import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { colors } from '@/components/tokens';
import { i18nKeys } from '@/i18n';

export interface SheetButtonsProps {
  onOk?: () => void;
  cancelBtnTitle?: string;
  okBtnTitle?: string;
  hasCancelBtn: boolean;
  hasOkBtn: boolean;
  okBtnDisabled?: boolean;
  /** Busy: nothing can be pressed. */
  isLoading: boolean;
}

export function SheetButtons({
  onCancel,
  onOk,
  cancelBtnTitle = i18nKeys.QK_CANCEL,
  okBtnTitle = i18nKeys.QK_OK,
  hasCancelBtn,
  hasOkBtn,
  okBtnDisabled = false,
  isLoading,
}: SheetButtonsProps & { onCancel: () => void }) {
  if (!hasCancelBtn && !hasOkBtn) return null;
  return (
    <View style={styles.bar}>
      {hasCancelBtn && (
        <Button
          containerStyle={[styles.button, styles.cancel]}
          disabled={isLoading}
          onPress={onCancel}
          title={cancelBtnTitle}
          titleStyle={styles.cancelTitle}
          type="clear"
        />
      )}
      {hasOkBtn && (
        <Button
          containerStyle={styles.button}
          disabled={okBtnDisabled}
          loading={isLoading}
          onPress={onOk}
          title={okBtnTitle}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    alignSelf: 'center',
    flexDirection: 'row',
    width: '90%',
    maxWidth: 480,
    marginTop: 10,
    marginBottom: 16,
    borderRadius: 50,
    overflow: 'hidden',
  },
  button: { flex: 1, minHeight: 44, borderRadius: 0 },
  cancel: { backgroundColor: colors.background.blueItem },
  cancelTitle: { color: colors.text.primaryBlue },
});
