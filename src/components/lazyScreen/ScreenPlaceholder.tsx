import { StyleSheet, View } from 'react-native';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { SafeAreaView } from '@/components/SafeAreaView';
import { SCREEN_HEADER_HEIGHT } from '@/components/ScreenHeader';
import { colors } from '@/components/tokens';

/** The frame of every screen, so that nothing jumps when the real one arrives. */
export const ScreenPlaceholder = () => (
  <SafeAreaView>
    <View style={styles.header} />
    <View style={styles.body}>
      <ActivityIndicator size="large" />
    </View>
  </SafeAreaView>
);

const styles = StyleSheet.create({
  header: { height: SCREEN_HEADER_HEIGHT, backgroundColor: colors.background.primaryBlue },
  body: { flex: 1, justifyContent: 'center' },
});
