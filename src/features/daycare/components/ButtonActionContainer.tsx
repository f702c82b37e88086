import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button, cancelTheme } from '@/components/Button';
import { colors } from '@/components/tokens';
import { i18nKeys } from '@/i18n';

interface ButtonActionContainerProps {
  onCancel: () => void;
  onOk: () => void;
  /** A text key. */
  okText?: string;
  isLoading?: boolean;
}

/** The two buttons at the foot of a sheet. */
export function ButtonActionContainer({
  onCancel,
  onOk,
  okText = i18nKeys.QK_OK,
  isLoading = false,
}: ButtonActionContainerProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { marginBottom: bottom }]}>
      <Button
        containerStyle={styles.button}
        disabled={isLoading}
        onPress={onCancel}
        theme={cancelTheme}
        title={i18nKeys.QK_CANCEL}
      />
      <Button
        containerStyle={styles.button}
        disabled={isLoading}
        loading={isLoading}
        onPress={onOk}
        title={okText}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    height: 60,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: colors.line.primary,
  },
  button: { flex: 1, minHeight: 44 },
});
