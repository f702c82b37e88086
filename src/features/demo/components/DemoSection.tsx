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

/** A card with a caption and the examples that it names. */
export function DemoSection({ caption, isFlush = false, style, children }: DemoSectionProps) {
  return (
    <View style={[styles.card, isFlush && styles.clipped]}>
      {caption !== undefined && <Text style={styles.caption}>{caption}</Text>}
      <View style={[styles.examples, isFlush && styles.flush, style]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 8, backgroundColor: colors.background.primary },
  clipped: { overflow: 'hidden' },
  caption: {
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    backgroundColor: colors.background.lightGrey,
    fontSize: font.size.s,
    fontWeight: font.weight.bold,
    color: colors.text.secondary,
  },
  examples: { gap: 10, padding: 12 },
  flush: { gap: 0, padding: 0 },
});
