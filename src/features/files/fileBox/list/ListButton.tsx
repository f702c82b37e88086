import { StyleSheet, View } from 'react-native';
import { Button, type ButtonProps } from '@/components/Button';
import { colors } from '@/components/tokens';

/** The one thing to do with a list, below it, where the thumb is. */
export const ListButton = (props: ButtonProps) => (
  <View style={styles.bar}>
    <Button containerStyle={styles.button} fullWidth {...props} />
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
  button: { minHeight: 44 },
});
