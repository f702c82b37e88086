import { Modal, Pressable, StyleSheet, View } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { colors } from '../browser/colors';
import type { SheetWindowProps } from './types';

/** A sheet at the lower edge of the screen. */
export function SheetWindow({ label, onClose, children }: SheetWindowProps) {
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="fade"
      onRequestClose={onClose}
    >
      <View style={styles.page} accessibilityViewIsModal accessibilityLabel={label}>
        <Pressable style={StyleSheet.absoluteFill} onPress={onClose} accessible={false} />
        {children}
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingHorizontal: 12,
    paddingTop: 48,
    paddingBottom: 12 + (initialWindowMetrics?.insets.bottom ?? 0),
    backgroundColor: colors.backdrop,
  },
});
