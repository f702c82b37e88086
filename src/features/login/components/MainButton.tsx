import { StyleSheet } from 'react-native';
import { Button, type ButtonProps } from '@/components/Button';

/** What a page is there for, at the full height of a finger. */
export const MainButton = (props: Omit<ButtonProps, 'containerStyle'>) => (
  <Button fullWidth containerStyle={styles.button} {...props} />
);

const styles = StyleSheet.create({ button: { minHeight: 44 } });
