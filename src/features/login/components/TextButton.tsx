import { StyleSheet } from 'react-native';
import { Button, type ButtonProps } from '@/components/Button';
import { colors } from '@/components/tokens';

/** A quiet button on the picture of the first screens. */
export const TextButton = (props: Pick<ButtonProps, 'title' | 'icon' | 'onPress'>) => (
  <Button
    type="clear"
    theme={theme}
    containerStyle={styles.button}
    titleStyle={styles.title}
    {...props}
  />
);

const theme = { iconColor: colors.text.inverse };

const styles = StyleSheet.create({
  button: { minHeight: 44, paddingHorizontal: 8 },
  title: { color: colors.text.inverse },
});
