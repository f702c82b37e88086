import { StyleSheet } from 'react-native';
import { Text, type TextProps } from '@/components/Text';
import { font } from '@/components/tokens';

/** A text to be read, not only seen. */
export const Paragraph = ({ style, ...props }: TextProps) => (
  <Text style={[styles.text, style]} {...props} />
);

const styles = StyleSheet.create({
  text: { fontSize: font.size.m, lineHeight: font.size.m * 1.7 },
});
