import { StyleSheet } from 'react-native';
import { colors } from '@/components/tokens';
import { crashReports } from '@/platform/crashReports';
import { links } from '@/platform/links';
import { Text, type TextProps } from '@/components/Text';

export interface LinkProps extends TextProps {
  href: string;
}

/** Opens an address outside the app. */
export function openLink(href: string) {
  links.openUrl(href).catch((error: unknown) => {
    crashReports.log(`link not opened: ${String(error)}`);
  });
}

export function Link({ href, style, ...props }: LinkProps) {
  const open = () => openLink(href);
  return <Text accessibilityRole="link" onPress={open} style={[styles.link, style]} {...props} />;
}

const styles = StyleSheet.create({
  link: { color: colors.text.link, textDecorationLine: 'underline' },
});
