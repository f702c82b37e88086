import { StyleSheet } from 'react-native';
import { colors } from '@/components/tokens';
import { openLink } from '@/core/openLink';
import { Text, type TextProps } from './Text';

export interface LinkProps extends TextProps {
  href: string;
}

/** Opens an address outside the app. */
export function Link({ href, style, ...props }: LinkProps) {
  const open = () => openLink(href);
  return <Text accessibilityRole="link" onPress={open} style={[styles.link, style]} {...props} />;
}

const styles = StyleSheet.create({
  link: { color: colors.text.link, textDecorationLine: 'underline' },
});
