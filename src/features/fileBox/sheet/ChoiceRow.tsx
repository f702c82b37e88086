import type { ReactNode } from 'react';
import { Pressable, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { colors } from '@/components/tokens';
import { ChoiceMark } from './ChoiceMark';

interface ChoiceRowProps {
  isChosen: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** One of several, of which one is chosen. */
export const ChoiceRow = ({ isChosen, onPress, style, children }: ChoiceRowProps) => (
  <Pressable
    accessibilityRole="radio"
    aria-checked={isChosen}
    onPress={onPress}
    style={({ pressed }) => [styles.row, style, pressed && styles.pressed]}
  >
    {children}
    <ChoiceMark isChosen={isChosen} />
  </Pressable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 50,
    paddingHorizontal: 15,
    borderBottomWidth: 1,
    borderBottomColor: colors.line.secondary,
  },
  pressed: { backgroundColor: colors.background.blueItem },
});
