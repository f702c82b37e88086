import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/tokens';
import type { ButtonProps } from './Button';
import { MainButton } from './MainButton';

/** The one thing to do with a list, below it, where the thumb is. */
export const ListButton = (props: ButtonProps) => (
  <View style={styles.bar}>
    <MainButton {...props} />
  </View>
);

const styles = StyleSheet.create({
  bar: {
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderTopWidth: 1,
    borderTopColor: colors.line.secondary,
    backgroundColor: colors.background.primary,
  },
});
