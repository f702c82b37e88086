import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';

interface DemoSectionProps {
  /** A plain text or a text key. */
  caption?: string;
  /** For examples that reach from edge to edge, as the rows of a form. */
  isFlush?: boolean;
  /** The place of the examples: a column, unless told otherwise. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A caption and the examples that it names. */
export function DemoSection({ caption, isFlush = false, style, children }: DemoSectionProps) {
  return (
    <View style={styles.section}>
      {caption !== undefined && <Text style={styles.caption}>{caption}</Text>}
      <View style={[styles.examples, isFlush && styles.flush, style]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 6 },
  caption: { fontSize: font.size.s, color: colors.text.third },
  examples: {
    gap: 10,
    padding: 12,
    borderRadius: 8,
    backgroundColor: colors.background.primary,
  },
  flush: { gap: 0, padding: 0, overflow: 'hidden' },
});
