import type { ViewStyle } from 'react-native';
import { colors } from '@/components/tokens';

/** The white card on which everything for the parents stands. */
export const kioskCard: ViewStyle = {
  borderRadius: 20,
  backgroundColor: colors.background.primary,
  boxShadow: '0 4px 24px rgba(51, 102, 153, 0.18)',
};
