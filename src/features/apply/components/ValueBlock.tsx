import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';

/** A value on a ground of its own; nothing for an empty one. */
export const ValueBlock = ({ children }: { children?: string | null }) =>
  !!children && (
    <View style={styles.block}>
      <Text style={styles.text}>{children}</Text>
    </View>
  );

const styles = StyleSheet.create({
  block: {
    maxWidth: '100%',
    paddingHorizontal: 10,
    paddingVertical: 5,
    borderRadius: 8,
    backgroundColor: colors.background.lightGrey,
  },
  text: { lineHeight: font.size.m * 1.6 },
});
