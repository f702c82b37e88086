import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Icon, type GlyphName } from '@/components/Icon';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';

export interface SheetRowProps {
  /** A text key, or a view in place of the text. */
  title: ReactNode;
  icon?: GlyphName;
  /** Of glyph and text, for what deletes something. */
  color?: string;
  /** Given for one of several, of which one is chosen: brings the round tick. */
  isChosen?: boolean;
  onPress: () => void;
}

/** One entry of a menu, or one choice. */
export const SheetRow = ({ title, icon, color, isChosen, onPress }: SheetRowProps) => (
  <Pressable
    accessibilityRole={isChosen === undefined ? 'menuitem' : 'radio'}
    aria-checked={isChosen}
    onPress={onPress}
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
  >
    {icon && (
      <View style={styles.icon}>
        <Icon color={color ?? colors.ui.primary} name={icon} size={24} />
      </View>
    )}
    <View style={styles.title}>
      {typeof title === 'string' ? (
        <Text style={[styles.text, color !== undefined && { color }]}>{title}</Text>
      ) : (
        title
      )}
    </View>
    {isChosen !== undefined && <ChoiceMark isChosen={isChosen} />}
  </Pressable>
);

/** What is chosen, and what could be. */
export const ChoiceMark = ({ isChosen }: { isChosen: boolean }) => (
  <Icon
    color={isChosen ? colors.ui.primary : colors.text.third}
    name={isChosen ? 'zt-confirm' : 'zt-unconfirmed1'}
    size={22}
  />
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 50,
    paddingHorizontal: 15,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderBottomColor: colors.line.secondary,
  },
  pressed: { backgroundColor: colors.background.blueItem },
  icon: { width: 24, alignItems: 'center' },
  title: { flex: 1 },
  text: { fontSize: font.size.l },
});
