import { StyleSheet, View } from 'react-native';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { shadow } from '@/components/shadow';
import { colors } from '@/components/tokens';

/** Over what is being loaded again; takes no room, so that nothing moves. */
export const FloatingSpinner = () => (
  <View style={styles.place}>
    <View style={[styles.disc, shadow]}>
      <ActivityIndicator color={colors.ui.primary} size="large" />
    </View>
  </View>
);

const styles = StyleSheet.create({
  place: { zIndex: 1, height: 0, alignItems: 'center', pointerEvents: 'none' },
  disc: {
    justifyContent: 'center',
    width: 48,
    height: 48,
    marginTop: 8,
    borderRadius: 24,
    backgroundColor: colors.background.primary,
  },
});
