import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { SafeAreaView } from '@/components/SafeAreaView';
import { ScreenHeader } from '@/components/ScreenHeader';
import { colors } from '@/components/tokens';

interface DemoPageProps {
  title: string;
  /** Off for a page whose component fills the screen or scrolls itself. */
  isScrolling?: boolean;
  bodyStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The frame of a gallery page: its header, and a column of sections. */
export function DemoPage({ title, isScrolling = true, bodyStyle, children }: DemoPageProps) {
  return (
    <SafeAreaView style={styles.screen}>
      <ScreenHeader title={title} />
      {isScrolling ? (
        <ScrollView contentContainerStyle={[styles.body, bodyStyle]}>{children}</ScrollView>
      ) : (
        <View style={[styles.fill, styles.body, bodyStyle]}>{children}</View>
      )}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colors.background.secondary },
  fill: { flex: 1 },
  body: { padding: 15, gap: 15 },
});
