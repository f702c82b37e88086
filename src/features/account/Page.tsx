import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { KeyboardAvoidingView } from '@/components/KeyboardAvoidingView';
import { SafeAreaView } from '@/components/SafeAreaView';
import { ScreenHeader, type ScreenHeaderProps } from '@/components/ScreenHeader';
import { Layout } from '@/components/tokens';

/** A header over one column that scrolls, narrow enough to read on a tablet. */
export const Page = ({ children, ...header }: PropsWithChildren<ScreenHeaderProps>) => (
  <SafeAreaView>
    <ScreenHeader sideWidth={Layout.isSmallDevice ? 60 : undefined} {...header} />
    <KeyboardAvoidingView contentContainerStyle={styles.content}>{children}</KeyboardAvoidingView>
  </SafeAreaView>
);

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    alignSelf: 'center',
    width: '100%',
    maxWidth: 480,
    // Leaves room for the messages that hang below the fields.
    gap: 20,
    padding: 20,
  },
});
