import { StyleSheet, View } from 'react-native';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { Button } from '@/components/Button';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { parseErrorMessage } from '@/core/errors';
import { i18nKeys, useTranslate } from '@/i18n';

export function Loading() {
  const translate = useTranslate();
  return (
    <View accessibilityLabel={translate(i18nKeys.QK_LOADING)} role="status" style={styles.state}>
      <ActivityIndicator color={colors.ui.primary} size="large" />
    </View>
  );
}

interface FailureProps {
  error: unknown;
  onRetry: () => unknown;
}

export const Failure = ({ error, onRetry }: FailureProps) => (
  <View role="alert" style={styles.state}>
    <Icon name="zp-alert-circle-outline" size={44} color={colors.icon.secondary} />
    <Text style={styles.message}>{parseErrorMessage(error)}</Text>
    <Retry onRetry={onRetry} />
  </View>
);

export const Retry = ({ onRetry }: Pick<FailureProps, 'onRetry'>) => (
  <Button
    icon="zt-synchronize"
    onPress={() => void onRetry()}
    title={i18nKeys.QK_RELOAD}
    type="outline"
  />
);

const styles = StyleSheet.create({
  state: { alignItems: 'center', gap: 16, paddingHorizontal: 30, paddingVertical: 60 },
  message: {
    maxWidth: 320,
    color: colors.text.secondary,
    lineHeight: font.size.m * 1.6,
    textAlign: 'center',
  },
});
