import { StyleSheet, View } from 'react-native';
import { Card, CardTitle, type CardProps } from './Card';

/** A card of rows with lines between them: the members of a record, or the fields of a form. */
export const FieldGroup = ({ title, style, children }: CardProps) => (
  <Card style={[styles.card, style]}>
    {!!title && (
      <View style={styles.title}>
        <CardTitle>{title}</CardTitle>
      </View>
    )}
    <View style={styles.frame}>
      <View style={styles.rows}>{children}</View>
    </View>
  </Card>
);

const styles = StyleSheet.create({
  card: { padding: 0 },
  title: { paddingTop: 15, paddingHorizontal: 15 },
  frame: { borderRadius: 10, overflow: 'hidden' },
  // Each row brings the line above it; that of the first one, whichever it is, falls off the edge.
  rows: { marginTop: -1 },
});
