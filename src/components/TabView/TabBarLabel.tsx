import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { font } from '@/components/tokens';
import type { TabRoute } from './types';

export interface TabBarLabelProps {
  route: TabRoute;
  focused: boolean;
  color: string;
}

export function TabBarLabel({ route, focused, color }: TabBarLabelProps) {
  return (
    <View style={styles.label}>
      <Text numberOfLines={1} style={[{ color }, focused && styles.bold]}>
        {route.title}
      </Text>
      {/* Keeps the width of the bold title, so that the tab stands still when it is chosen. */}
      <Text aria-hidden numberOfLines={1} style={[styles.bold, styles.spacer]}>
        {route.title}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  label: { alignItems: 'center' },
  bold: { fontWeight: font.weight.bold },
  spacer: { height: 1, color: 'transparent' },
});
