import { StyleSheet, View } from 'react-native';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { colors, shadow } from '@/components/tokens';

/** Over the upper edge of what is loaded anew, as after pulling; takes no room, so that nothing moves. */
export const FloatingSpinner = ({ top = 0 }: { top?: number }) => (
  <View style={[styles.disc, shadow, { top }]}>
    <ActivityIndicator color={colors.ui.primary} size="small" />
  </View>
);

const styles = StyleSheet.create({
  disc: {
    position: 'absolute',
    zIndex: 1,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: 36,
    height: 36,
    borderRadius: 18,
    backgroundColor: colors.background.primary,
    pointerEvents: 'none',
  },
});
