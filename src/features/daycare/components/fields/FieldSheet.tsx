import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { KeyboardAvoidingView } from '@/components/KeyboardAvoidingView';
import { keyboard } from '@/platform/keyboard';
import { ButtonActionContainer } from '../ButtonActionContainer';

interface FieldSheetProps {
  isLoading?: boolean;
  onClose: () => void;
  onOk: () => void;
  children: ReactNode;
}

/** What a sheet holds in which some fields of the record are changed together: they count after OK. */
export const FieldSheet = ({ isLoading, onClose, onOk, children }: FieldSheetProps) => (
  <KeyboardAvoidingView behavior="padding" useOrigin>
    <Pressable accessible={false} onPress={keyboard.dismiss} style={styles.fields} tabIndex={-1}>
      {children}
    </Pressable>
    <ButtonActionContainer
      disabled={isLoading}
      loading={isLoading}
      onCancel={onClose}
      onOk={() => {
        onOk();
        onClose();
      }}
    />
  </KeyboardAvoidingView>
);

const styles = StyleSheet.create({
  fields: { gap: 16, paddingHorizontal: 16, paddingVertical: 20 },
});
