import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors } from '@/components/tokens';
import { PickerDialog } from './PickerDialog';

export interface PickerModalProps {
  /** A text key or text. */
  modalTitle?: string;
  /** The caller's: the dialog never hides itself. */
  visible: boolean;
  onOk: () => void;
  onCancel: () => void;
  contentContainerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function PickerModal({
  modalTitle,
  contentContainerStyle,
  children,
  ...props
}: PickerModalProps) {
  return (
    <PickerDialog {...props} title={modalTitle}>
      <View style={[styles.content, contentContainerStyle]}>{children}</View>
    </PickerDialog>
  );
}

const styles = StyleSheet.create({
  content: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 10,
    backgroundColor: colors.background.secondary,
  },
});
