import { StyleSheet } from 'react-native';
import { Button, type ButtonProps } from '@/components/Button';
import { colors } from '@/components/tokens';

/** What stands beside the title; a row of buttons reaches as far out, to end where the texts do. */
export const ACTION_PADDING = 8;

/** One of the things that can be done with a task or a reply. */
export const ActionButton = ({ containerStyle, ...props }: Omit<ButtonProps, 'theme' | 'type'>) => (
  <Button containerStyle={[styles.button, containerStyle]} theme={theme} type="clear" {...props} />
);

const theme = { titleColor: colors.text.link };

const styles = StyleSheet.create({ button: { paddingHorizontal: ACTION_PADDING } });
