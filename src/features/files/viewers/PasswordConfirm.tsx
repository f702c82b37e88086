import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { ButtonPair } from '@/components/Button';
import { Input } from '@/components/Input';
import { Overlay } from '@/components/Overlay';
import { i18nKeys } from '@/i18n';

interface PasswordConfirmProps {
  onCancel: () => void;
  onOk: (password: string) => void;
}

/** Asks for the password of a document. */
export function PasswordConfirm({ onCancel, onOk }: PasswordConfirmProps) {
  const [password, setPassword] = useState('');
  const submit = () => {
    if (password) onOk(password);
  };
  return (
    <Overlay isVisible useKeyboardAvoidingView onRequestClose={onCancel} overlayStyle={styles.card}>
      <Input
        autoFocus
        autoComplete="off"
        onChangeText={setPassword}
        onSubmitEditing={submit}
        placeholder={i18nKeys.QK_PASSWORD}
        returnKeyType="done"
        secureTextEntry
        value={password}
      />
      <ButtonPair disabled={!password} onCancel={onCancel} onOk={submit} />
    </Overlay>
  );
}

const styles = StyleSheet.create({
  card: { width: 300, padding: 20, gap: 20 },
});
