import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  SafeAreaView as PlatformSafeAreaView,
  useSafeAreaInsets,
  type Edge,
} from 'react-native-safe-area-context';
import { colors } from '@/components/tokens';
import { isIos } from '@/core/appInfo';

export interface SafeAreaViewProps extends ComponentProps<typeof PlatformSafeAreaView> {
  /** The tab bar below the screen keeps the bottom edge clear itself. */
  isBottomTabScreen?: boolean;
}

export function SafeAreaView({ style, isBottomTabScreen = false, ...props }: SafeAreaViewProps) {
  const edges: Edge[] = ['left', 'right'];
  if (!isIos) edges.push('top');
  if (!isBottomTabScreen) edges.push('bottom');

  return (
    <>
      {isIos && <StatusBarStrip />}
      <PlatformSafeAreaView edges={edges} style={[styles.screen, style]} {...props} />
    </>
  );
}

/** Continues the header's blue behind the status bar. */
function StatusBarStrip() {
  const { top } = useSafeAreaInsets();
  return <View style={[styles.strip, { height: top }]} />;
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  strip: { backgroundColor: colors.background.primaryBlue },
});
