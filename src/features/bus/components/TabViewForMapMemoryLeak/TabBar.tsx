import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import type { ScenesState } from './types';

interface TabBarProps extends Pick<ScenesState, 'routes' | 'index'> {
  onPress: (index: number) => void;
}

export const TabBar = ({ routes, index, onPress }: TabBarProps) => (
  <View accessibilityRole="tablist" style={styles.bar}>
    {routes.map(({ key, title }, at) => (
      <Pressable
        key={key}
        accessibilityRole="tab"
        aria-selected={at === index}
        onPress={() => onPress(at)}
        style={[styles.tab, at === index && styles.activeTab]}
      >
        <Text numberOfLines={1} style={[styles.title, at === index && styles.activeTitle]}>
          {title}
        </Text>
      </Pressable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    borderTopWidth: 1,
    borderTopColor: colors.line.secondary,
    backgroundColor: colors.background.primary,
  },
  tab: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    height: 40,
    paddingHorizontal: 4,
    borderBottomWidth: 2,
    borderBottomColor: colors.background.primary,
  },
  activeTab: { borderBottomColor: colors.line.blue },
  title: { fontSize: font.size.l - 2 },
  activeTitle: { color: colors.text.primaryBlue, fontWeight: font.weight.bold },
});
