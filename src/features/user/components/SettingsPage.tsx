import type { PropsWithChildren } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { SafeAreaView } from '@/components/SafeAreaView';
import { ScreenHeader, type ScreenHeaderProps } from '@/components/ScreenHeader';
import { colors, Layout } from '@/components/tokens';

interface SettingsPageProps extends ScreenHeaderProps {
  style?: StyleProp<ViewStyle>;
}

/** A header over one column, in which a row and its value stay together on a tablet, too. */
export const SettingsPage = ({
  style,
  children,
  ...header
}: PropsWithChildren<SettingsPageProps>) => (
  <SafeAreaView style={[styles.page, style]}>
    <ScreenHeader sideWidth={Layout.isSmallDevice ? 58 : undefined} {...header} />
    <View style={styles.column}>{children}</View>
  </SafeAreaView>
);

const styles = StyleSheet.create({
  page: { backgroundColor: colors.background.secondary },
  column: { flex: 1, alignSelf: 'center', width: '100%', maxWidth: 640 },
});
