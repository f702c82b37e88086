import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { MainButton } from '@/components/Button';
import { Overlay } from '@/components/Overlay';
import { Text } from '@/components/Text';
import { font } from '@/components/tokens';
import { useLeaveScreen } from '@/core/navigation';
import { i18nKeys } from '@/i18n';

/** As long as the receipt of a punch. */
const STAY = 10_000;

interface ExistingPunchProps {
  message: string;
  isShown: boolean;
  setIsShown: (isShown: boolean) => void;
}

/**
 * Says that a kid has such a punch already. Only a press closes an alert of the system, and parents who have gone
 * on would leave the name of their child at the door.
 */
export function ExistingPunch({ message, isShown, setIsShown }: ExistingPunchProps) {
  const { leaveScreen } = useLeaveScreen();
  const leave = useEffectEvent(leaveScreen);
  useEffect(() => {
    if (!isShown) return undefined;
    const timer = setTimeout(() => leave(), STAY);
    return () => clearTimeout(timer);
  }, [isShown]);
  return (
    <Overlay isVisible={isShown} overlayStyle={styles.card}>
      <Text accessibilityRole="header" style={styles.title}>
        {i18nKeys.PUNCH}
      </Text>
      <Text role="alert" style={styles.message}>
        {message}
      </Text>
      <MainButton onPress={() => setIsShown(false)} title={i18nKeys.QK_OK} />
    </Overlay>
  );
}

// Parents know the alerts of the system, and read them at arm's length.
const styles = StyleSheet.create({
  card: { gap: 16, width: 320, maxWidth: '90%', padding: 20, borderRadius: 16 },
  title: { fontSize: font.size.l, fontWeight: font.weight.bold, textAlign: 'center' },
  message: { fontSize: font.size.l, lineHeight: font.size.l * 1.6, textAlign: 'center' },
});
