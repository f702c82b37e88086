import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { font } from '@/components/tokens';

/** What is chosen in a row; without the mark nothing can be chosen there. */
export const Value = ({ text, isFixed = false }: { text: string; isFixed?: boolean }) => (
  <View style={styles.value}>
    <Text style={styles.text}>{text}</Text>
    {!isFixed && <Icon color="#888" name="zp-caret-down" size={font.size.l} />}
  </View>
);

const styles = StyleSheet.create({
  value: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 32 },
  text: { flexShrink: 1, textAlign: 'right', lineHeight: font.size.m * 1.6 },
});
