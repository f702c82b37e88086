import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { colors } from '@/components/tokens';
import { describeFailure, noteShownFailure } from '@/core/errors';
import { i18nKeys } from '@/i18n';

interface FailureStripProps {
  error: unknown;
  onRetry: () => void;
}

/** Stands above a calendar that lacks what did not load: it looks like a month without anything. */
export function FailureStrip({ error, onRetry }: FailureStripProps) {
  useEffect(noteShownFailure, [error]);
  return (
    <View role="alert" style={styles.strip}>
      <Text numberOfLines={2} style={styles.message}>
        {describeFailure(error)}
      </Text>
      <Button onPress={onRetry} title={i18nKeys.QK_RELOAD} type="clear" />
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingLeft: 16,
    backgroundColor: colors.background.orangeItem,
  },
  message: { flex: 1, paddingVertical: 6 },
});
