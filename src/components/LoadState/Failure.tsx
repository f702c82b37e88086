import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { describeFailure } from '@/core/errors';
import { placeStyle } from './placeStyle';
import { Retry } from './Retry';

interface FailureProps {
  error: unknown;
  onRetry: () => unknown;
}

/** Stands in place of data that could not be loaded. */
export const Failure = ({ error, onRetry }: FailureProps) => (
  <View role="alert" style={placeStyle}>
    <Icon name="zp-alert-circle-outline" size={44} color={colors.icon.secondary} />
    <Text style={styles.message}>{describeFailure(error)}</Text>
    <Retry onRetry={onRetry} />
  </View>
);

const styles = StyleSheet.create({
  message: {
    maxWidth: 320,
    color: colors.text.secondary,
    lineHeight: font.size.m * 1.6,
    textAlign: 'center',
  },
});
