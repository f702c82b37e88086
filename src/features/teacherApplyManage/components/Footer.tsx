import { StyleSheet, View } from 'react-native';
import { Button, deleteTheme } from '@/components/Button';
import { i18nKeys } from '@/i18n';
import type { AdmitAction } from '../types';

interface FooterProps {
  /** Of each button. */
  width: number;
  disabled?: boolean;
  onPress: (action: AdmitAction) => void;
}

/** What an approver can do with an application. */
export const Footer = ({ width, disabled, onPress }: FooterProps) => (
  <View style={styles.buttons}>
    <Button
      containerStyle={[styles.button, { width }]}
      disabled={disabled}
      onPress={() => onPress('approve')}
      title={i18nKeys.TEACHER_APPLY_MANAGE_BTN_APPROVAL}
    />
    <Button
      containerStyle={[styles.button, { width }]}
      disabled={disabled}
      onPress={() => onPress('reject')}
      theme={deleteTheme}
      title={i18nKeys.TEACHER_APPLY_MANAGE_BTN_REJECT}
    />
  </View>
);

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: 16, paddingTop: 10 },
  button: { minHeight: 44 },
});
