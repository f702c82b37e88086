import { StyleSheet } from 'react-native';
import { Button, type ButtonProps } from './Button';

/** What a screen is there for, at the full height of a finger. */
export const MainButton = ({ containerStyle, ...props }: ButtonProps) => (
  <Button containerStyle={[styles.button, containerStyle]} {...props} />
);

const styles = StyleSheet.create({
  button: { alignSelf: 'center', width: '100%', maxWidth: 480, minHeight: 44 },
});
