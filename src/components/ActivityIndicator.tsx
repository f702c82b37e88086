import { ActivityIndicator as Spinner, type ActivityIndicatorProps } from 'react-native';
import { colors } from '@/components/tokens';

export function ActivityIndicator(props: ActivityIndicatorProps) {
  return <Spinner color={colors.icon.primary} size="small" {...props} />;
}
