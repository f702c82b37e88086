import { StyleSheet } from 'react-native';
import { ButtonPair } from '@/components/Button';
import { Input } from '@/components/Input';
import { Overlay } from '@/components/Overlay';
import { Text } from '@/components/Text';
import { font } from '@/components/tokens';
import { osName } from '@/core/appInfo';
import { i18nKeys, useTranslate } from '@/i18n';

interface PasswordConfirmProps {
  isVisible: boolean;
  isChecking: boolean;
  password: string;
  onChangePassword: (password: string) => void;
  onOk: () => void;
  onCancel: () => void;
}

/** Asks for one of the two passwords of the records. */
export function PasswordConfirm({
  isVisible,
  isChecking,
  password,
  onChangePassword,
  onOk,
  onCancel,
}: PasswordConfirmProps) {
  const translate = useTranslate();
  const isReady = !isChecking && password !== '';
  return (
    <Overlay
      isVisible={isVisible}
      onRequestClose={() => {
        if (!isChecking) onCancel();
      }}
      overlayStyle={styles.box}
      useKeyboardAvoidingView
    >
      <Text accessibilityRole="header" style={styles.title}>
        {i18nKeys.DAYCARE_PASSWORD_MODAL_TITLE}
      </Text>
      <Input
        accessibilityLabel={translate(i18nKeys.DAYCARE_PASSWORD_MODAL_TITLE)}
        // A browser would put in the password of the sign-in all the same.
        autoComplete={osName === 'web' ? 'new-password' : 'off'}
        autoFocus
        onChangeText={onChangePassword}
        onSubmitEditing={() => {
          if (isReady) onOk();
        }}
        secureTextEntry
        textContentType="password"
        value={password}
      />
      <ButtonPair disabled={!isReady} loading={isChecking} onCancel={onCancel} onOk={onOk} />
    </Overlay>
  );
}

const styles = StyleSheet.create({
  box: { justifyContent: 'space-between', width: 250, height: 150 },
  title: { fontWeight: font.weight.bold, textAlign: 'center' },
});
