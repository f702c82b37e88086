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

const CardTitle = ({ children }: { children: string }) => (
  <Text accessibilityRole="header" style={styles.title}>
    {children}
  </Text>
);

/** A card of rows with lines between them: the members of a record, or the fields of a form. */
export const FieldGroup = ({ title, style, children }: CardProps) => (
  <Card style={[styles.group, style]}>
    {!!title && (
      <View style={styles.groupTitle}>
        <CardTitle>{title}</CardTitle>
      </View>
    )}
    <View style={styles.frame}>
      <View style={styles.rows}>{children}</View>
    </View>
  </Card>
);

const styles = StyleSheet.create({
  card: { padding: 15, borderRadius: 10, backgroundColor: colors.background.primary },
  title: { marginBottom: 8, fontSize: font.size.l, fontWeight: font.weight.bold },
  group: { padding: 0 },
  groupTitle: { paddingTop: 15, paddingHorizontal: 15 },
  frame: { borderRadius: 10, overflow: 'hidden' },
  // Each row brings the line above it; that of the first one, whichever it is, falls off the edge.
  rows: { marginTop: -1 },
});
