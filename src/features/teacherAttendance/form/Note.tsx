import { StyleSheet } from 'react-native';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';

/** What the institution says about its applications, if anything. */
export const Note = ({ children }: { children: string | null | undefined }) =>
  !!children && <Text style={styles.note}>{children}</Text>;

const styles = StyleSheet.create({
  note: { color: colors.text.third, fontSize: font.size.s, lineHeight: font.size.s * 1.6 },
});
