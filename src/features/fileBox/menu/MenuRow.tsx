import { Pressable, StyleSheet, View } from 'react-native';
import { Icon, type GlyphName } from '@/components/Icon';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';

export const MENU_ROW_HEIGHT = 50;

export interface MenuEntry {
  text: string;
  icon: GlyphName;
  iconSize?: number;
  run: () => unknown;
}

interface MenuRowProps {
  entry: MenuEntry;
  onPress: () => void;
}

export const MenuRow = ({ entry: { text, icon, iconSize = 24 }, onPress }: MenuRowProps) => (
  <Pressable
    accessibilityRole="menuitem"
    onPress={onPress}
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
  >
    <View style={styles.icon}>
      <Icon color={colors.ui.primary} name={icon} size={iconSize} />
    </View>
    <Text style={styles.text}>{text}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: MENU_ROW_HEIGHT,
    paddingHorizontal: 15,
    borderTopWidth: 1,
    borderTopColor: colors.line.secondary,
  },
  pressed: { backgroundColor: colors.background.blueItem },
  icon: { width: 24, alignItems: 'center' },
  text: { fontSize: font.size.l },
});
