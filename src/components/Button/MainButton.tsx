import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/tokens';
import { Button, type ButtonProps } from './Button';

/** What a screen is there for, at the full height of a finger. */
export const MainButton = ({ containerStyle, ...props }: ButtonProps) => (
  <Button containerStyle={[styles.button, containerStyle]} {...props} />
);

/** The one thing to do with a list, below it, where the thumb is. */
export const ListButton = (props: ButtonProps) => (
  <View style={styles.bar}>
    <MainButton {...props} />
  </View>
);

const styles = StyleSheet.create({
  button: { alignSelf: 'center', width: '100%', maxWidth: 480, minHeight: 44 },
  bar: {
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderTopWidth: 1,
    borderTopColor: colors.line.secondary,
    backgroundColor: colors.background.primary,
  },
});
