import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ButtonPair, cancelTheme } from '@/components/Button';
import { colors } from '@/components/tokens';

/** The two buttons at the foot of a sheet. */
export function ButtonActionContainer(props: ComponentProps<typeof ButtonPair>) {
  const { bottom } = useSafeAreaInsets();
  return (
    <ButtonPair
      {...props}
      cancelTheme={cancelTheme}
      style={[styles.bar, { marginBottom: bottom }]}
    />
  );
}

const styles = StyleSheet.create({
  bar: {
    alignItems: 'center',
    height: 60,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: colors.line.primary,
  },
});
