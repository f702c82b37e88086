import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { Input } from '@/components/Input';
import { Overlay } from '@/components/Overlay';
import { Text } from '@/components/Text';
import { font } from '@/components/tokens';
import { i18nKeys, useTranslate } from '@/i18n';
import type { useDaycarePwd } from '../useDaycarePwd';

interface PasswordConfirmProps {
  gate: ReturnType<typeof useDaycarePwd>;
  onOk: () => void;
}

/** Asks for one of the two passwords of the records. */
export function PasswordConfirm({ gate, onOk }: PasswordConfirmProps) {
  const translate = useTranslate();
  const { isPwdDlgVisible, isCheckingPwd: isChecking, password, hidePwdConfirmDlg } = gate;
  const isReady = !isChecking && password !== '';
  return (
    <Overlay
      isVisible={isPwdDlgVisible}
      onRequestClose={() => {
        if (!isChecking) hidePwdConfirmDlg();
      }}
      overlayStyle={styles.box}
      useKeyboardAvoidingView
    >
      <Text accessibilityRole="header" style={styles.title}>
        {i18nKeys.DAYCARE_PASSWORD_MODAL_TITLE}
      </Text>
      <Input
        accessibilityLabel={translate(i18nKeys.DAYCARE_PASSWORD_MODAL_TITLE)}
        autoFocus
        onChangeText={gate.setPassword}
        onSubmitEditing={() => {
          if (isReady) onOk();
        }}
        secureTextEntry
        textContentType="password"
        value={password}
      />
      <View style={styles.buttons}>
        <Button
          containerStyle={styles.button}
          disabled={isChecking}
          onPress={hidePwdConfirmDlg}
          title={i18nKeys.QK_CANCEL}
          type="outline"
        />
        <Button
          containerStyle={styles.button}
          disabled={!isReady}
          loading={isChecking}
          onPress={onOk}
          title={i18nKeys.QK_OK}
        />
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  box: { justifyContent: 'space-between', width: 250, height: 150 },
  title: { fontWeight: font.weight.bold, textAlign: 'center' },
  buttons: { flexDirection: 'row', gap: 10 },
  button: { flex: 1 },
});
