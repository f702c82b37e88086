import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { NoDataIcon, type NoDataIconProps } from './NoDataIcon';

interface EmptyListStyle extends NoDataIconProps {
  containerStyle?: StyleProp<ViewStyle>;
}

export interface EmptyListProps extends EmptyListStyle {
  /** The picture waits until the rows have been loaded. */
  isSuccess?: boolean;
}

export interface EmptyListLegacyProps extends EmptyListStyle {
  isLoading?: boolean;
}

export const EmptyList = ({ isSuccess = false, ...props }: EmptyListProps) => (
  <EmptyListLegacy isLoading={!isSuccess} {...props} />
);

/** Shows the picture after a failed load, too. */
export function EmptyListLegacy({
  isLoading = false,
  containerStyle,
  ...props
}: EmptyListLegacyProps) {
  if (isLoading) return null;
  return (
    <View style={[styles.container, containerStyle]}>
      <NoDataIcon {...props} />
    </View>
  );
}

const styles = StyleSheet.create({ container: { alignItems: 'center', marginTop: 0 } });
