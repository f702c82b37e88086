import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { KeyboardAvoidingView } from '@/components/KeyboardAvoidingView';
import { SafeAreaView } from '@/components/SafeAreaView';
import { ScreenHeader } from '@/components/ScreenHeader';
import { colors, column } from '@/components/tokens';

interface DemoPageProps {
  title: string;
  /** Off for a page whose component fills the screen or scrolls itself. */
  isScrolling?: boolean;
  /** For a component that takes all the width there is, also on a tablet. */
  isWide?: boolean;
  bodyStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The frame of a gallery page: its header, and a column of sections. */
export function DemoPage({
  title,
  isScrolling = true,
  isWide = false,
  bodyStyle,
  children,
}: DemoPageProps) {
  const style = [styles.body, !isWide && styles.column, bodyStyle];
  return (
    <SafeAreaView style={styles.screen}>
      <ScreenHeader title={title} />
      {isScrolling ? (
        <KeyboardAvoidingView contentContainerStyle={style}>{children}</KeyboardAvoidingView>
      ) : (
        <View style={[styles.fill, style]}>{children}</View>
      )}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colors.background.secondary },
  fill: { flex: 1 },
  body: { padding: 15, gap: 15 },
  column: column.page,
});
