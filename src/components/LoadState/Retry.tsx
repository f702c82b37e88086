import { StyleSheet } from 'react-native';
import { Button, type ButtonProps } from '@/components/Button';
import { i18nKeys } from '@/i18n';

export interface RetryProps extends Omit<ButtonProps, 'onPress'> {
  onRetry: () => unknown;
}

/** Asks again for what did not load. */
export const Retry = ({ onRetry, containerStyle, ...props }: RetryProps) => (
  <Button
    containerStyle={[styles.button, containerStyle]}
    icon="zt-synchronize"
    onPress={() => void onRetry()}
    title={i18nKeys.QK_RELOAD}
    type="outline"
    {...props}
  />
);

// As wide as its title also in a column of cards.
const styles = StyleSheet.create({ button: { alignSelf: 'center' } });
