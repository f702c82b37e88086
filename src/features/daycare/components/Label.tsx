import { StyleSheet } from 'react-native';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';

/** What a row is called. */
export const Label = ({ children }: { children: string }) => (
  <Text style={styles.label}>{children}</Text>
);

const styles = StyleSheet.create({
  label: { flexShrink: 1, color: colors.text.secondary, lineHeight: font.size.m * 1.6 },
});
