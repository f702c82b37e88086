import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';

interface DemoSectionProps {
  /** A plain text or a text key. */
  caption?: string;
  /** The place of the examples: a column, unless told otherwise. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A caption and the examples that it names. */
export function DemoSection({ caption, style, children }: DemoSectionProps) {
  return (
    <View style={styles.section}>
      {caption !== undefined && <Text style={styles.caption}>{caption}</Text>}
      <View style={[styles.examples, style]}>{children}</View>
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
});
