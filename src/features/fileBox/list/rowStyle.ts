import { StyleSheet } from 'react-native';
import { colors } from '@/components/tokens';

/** Shared by folders and files, so that their names stand in one column. */
export const rowStyles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 60,
    paddingVertical: 10,
    paddingLeft: 15,
    paddingRight: 15,
  },
  pressed: { backgroundColor: colors.background.blueItem },
});
