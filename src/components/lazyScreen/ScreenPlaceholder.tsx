import { StyleSheet, View } from 'react-native';
import { Loading } from '@/components/LoadState';
import { SafeAreaView } from '@/components/SafeAreaView';
import { SCREEN_HEADER_HEIGHT } from '@/components/ScreenHeader';
import { colors } from '@/components/tokens';

/** The frame of every screen, so that nothing jumps when the real one arrives. */
export const ScreenPlaceholder = () => (
  <SafeAreaView>
    <View style={styles.header} />
    <Loading />
  </SafeAreaView>
);

const styles = StyleSheet.create({
  header: { height: SCREEN_HEADER_HEIGHT, backgroundColor: colors.background.primaryBlue },
});
