import { StyleSheet } from 'react-native';
import { colors } from '@/components/tokens';

export const { rowStyle } = StyleSheet.create({
  rowStyle: {
    flexDirection: 'row',
    alignItems: 'stretch',
    borderBottomWidth: 1,
    borderColor: colors.line.secondary,
  },
});
