import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { describeFailure, noteShownFailure } from '@/core/errors';
import { placeStyle } from './placeStyle';
import { Retry } from './Retry';

interface FailureProps {
  error: unknown;
  onRetry: () => unknown;
}

/** Stands in place of data that could not be loaded. */
export function Failure({ error, onRetry }: FailureProps) {
  useEffect(noteShownFailure, [error]);
  return (
    <View role="alert" style={placeStyle}>
      <Icon name="zp-alert-circle-outline" size={44} color={colors.icon.secondary} />
      <Text style={styles.message}>{describeFailure(error)}</Text>
      <Retry onRetry={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({
  message: {
    maxWidth: 320,
    color: colors.text.secondary,
    lineHeight: font.size.m * 1.6,
    textAlign: 'center',
  },
});
