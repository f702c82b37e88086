import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Text } from '@/components/Text';
import { colors, font, shadow } from '@/components/tokens';

export interface CardProps {
  /** A text key. */
  title?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The white ground on which things of one topic stand. */
export const Card = ({ title, style, children }: CardProps) => (
  <View style={[styles.card, shadow, style]}>
    {!!title && <CardTitle>{title}</CardTitle>}
    {children}
  </View>
);

export const CardTitle = ({ children }: { children: string }) => (
  <Text accessibilityRole="header" style={styles.title}>
    {children}
  </Text>
);

const styles = StyleSheet.create({
  card: { padding: 15, borderRadius: 10, backgroundColor: colors.background.primary },
  title: { marginBottom: 8, fontSize: font.size.l, fontWeight: font.weight.bold },
});
