import { StyleSheet, View } from 'react-native';
import { Button, type ButtonProps } from '@/components/Button';
import { colors } from '@/components/tokens';

/** The one thing to do with a list, below it, where the thumb is. */
export const ListButton = (props: ButtonProps) => (
  <View style={styles.bar}>
    <Button containerStyle={styles.button} {...props} />
  </View>
);

const styles = StyleSheet.create({
  bar: {
    paddingHorizontal: 15,
    paddingVertical: 10,
    borderTopWidth: 1,
    borderTopColor: colors.line.secondary,
    backgroundColor: colors.background.primary,
  },
  button: { width: '100%', maxWidth: 480, minHeight: 44, alignSelf: 'center' },
});
