import type { ViewStyle } from 'react-native';
import { colors } from '@/components/tokens';

/** The white cards of the station. */
export const panel: ViewStyle = {
  borderRadius: 16,
  backgroundColor: colors.background.primary,
  boxShadow: '0 4px 24px rgba(51, 102, 153, 0.14)',
};
