import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { adjustOpacity, colors } from '@/components/tokens';
import { isAndroid } from '@/core/appInfo';

/** A card that holds the rows of one topic. */
export const MenuGroup = ({ children }: PropsWithChildren) => (
  <View style={styles.card}>{children}</View>
);

const styles = StyleSheet.create({
  card: {
    marginBottom: 15,
    paddingHorizontal: 18,
    borderRadius: 10,
    backgroundColor: colors.background.primary,
    ...(isAndroid
      ? { elevation: 2 }
      : { boxShadow: `0 0 10px ${adjustOpacity(colors.shadow.primary, '4D')}` }),
  },
});
