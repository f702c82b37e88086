import { StyleSheet, View } from 'react-native';
import { Retry } from '@/components/LoadState';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { describeFailure } from '@/core/errors';
import { i18nKeys } from '@/i18n';
import { useGoLogin } from '../useGoLogin';
import { Backdrop } from './Backdrop';
import { TextButton } from './TextButton';

interface ProfileFailureProps {
  error: unknown;
  onRetry: () => unknown;
}

/** Without its institutions an account can only try again or make room for another. */
export function ProfileFailure({ error, onRetry }: ProfileFailureProps) {
  const goLogin = useGoLogin();
  return (
    <Backdrop>
      <View style={styles.content}>
        <Text style={styles.message}>{describeFailure(error)}</Text>
        <Retry containerStyle={styles.button} onRetry={onRetry} type="solid" />
        <TextButton title={i18nKeys.SIGN_OUT} onPress={goLogin} />
      </View>
    </Backdrop>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24 },
  message: {
    maxWidth: 360,
    color: colors.text.inverse,
    fontSize: font.size.l,
    lineHeight: font.size.l * 1.6,
    textAlign: 'center',
  },
  button: { minWidth: 200, minHeight: 48, borderRadius: 24 },
});
