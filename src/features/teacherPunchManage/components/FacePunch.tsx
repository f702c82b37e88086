import { StyleSheet } from 'react-native';
import { Button } from '@/components/Button';
import { Icon } from '@/components/Icon';
import { Overlay } from '@/components/Overlay';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { AppLang, i18nKeys, useLang } from '@/i18n';

interface FacePunchProps {
  show: boolean;
  onClose: () => void;
}

/** Says plainly that punching by face does not exist yet. */
export function FacePunch({ show, onClose }: FacePunchProps) {
  const message =
    useLang() === AppLang.JP
      ? '顔認識での打刻は、まだご利用いただけません。'
      : 'Punching by face is not there yet.';
  return (
    <Overlay isVisible={show} onBackdropPress={onClose} overlayStyle={styles.card}>
      <Icon color={colors.icon.disabled} name="zt-making" size={48} />
      <Text style={styles.message}>{message}</Text>
      <Button containerStyle={styles.close} onPress={onClose} title={i18nKeys.QK_CLOSE} />
    </Overlay>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 16, width: 300, padding: 24 },
  message: { fontSize: font.size.l, textAlign: 'center' },
  close: { minWidth: 120, minHeight: 44 },
});
