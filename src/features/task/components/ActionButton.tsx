import { Button, type ButtonProps } from '@/components/Button';
import { colors } from '@/components/tokens';

/** One of the things that can be done with a task or a reply, below it. */
export const ActionButton = (props: Omit<ButtonProps, 'theme' | 'type'>) => (
  <Button theme={theme} type="clear" {...props} />
);

const theme = { titleColor: colors.text.link };
