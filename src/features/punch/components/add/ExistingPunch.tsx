import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { AlertModal } from '@/components/alerts';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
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
    <AlertModal
      containerStyle={styles.card}
      setShowModal={setIsShown}
      showClose={false}
      showModal={isShown}
      title={i18nKeys.PUNCH}
      titleStyle={styles.title}
    >
      <Text role="alert" style={styles.message}>
        {message}
      </Text>
    </AlertModal>
  );
}

// Read at arm's length, as the alerts of the system.
const styles = StyleSheet.create({
  card: { width: 320, maxWidth: '90%', backgroundColor: colors.background.primary },
  title: { fontSize: font.size.l },
  message: {
    paddingHorizontal: 8,
    fontSize: font.size.l,
    lineHeight: font.size.l * 1.6,
    textAlign: 'center',
  },
});
