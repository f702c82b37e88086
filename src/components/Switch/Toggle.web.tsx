import { Pressable, StyleSheet, View } from 'react-native';
import type { ToggleProps } from './types';

const HEIGHT = 28;
const WIDTH = 48;
const GAP = 2;
const THUMB = HEIGHT - 2 * GAP;

/** The look of the phones' own switch, which the browser does not have. */
export function Toggle({ value, onValueChange, theme, ...props }: ToggleProps) {
  return (
    <Pressable
      accessibilityRole="switch"
      aria-checked={value}
      hitSlop={(44 - HEIGHT) / 2}
      onPress={() => onValueChange?.(!value)}
      style={[
        styles.track,
        slide,
        { backgroundColor: value ? theme.trackOnColor : theme.trackOffColor },
      ]}
      {...props}
    >
      <View
        style={[
          styles.thumb,
          slide,
          { backgroundColor: theme.thumbColor },
          value && { transform: [{ translateX: WIDTH - HEIGHT }] },
        ]}
      />
    </Pressable>
  );
}

const slide = { transitionDuration: '150ms', transitionProperty: 'background-color, transform' };

const styles = StyleSheet.create({
  track: { width: WIDTH, height: HEIGHT, padding: GAP, borderRadius: HEIGHT / 2 },
  thumb: {
    width: THUMB,
    height: THUMB,
    borderRadius: THUMB / 2,
    boxShadow: '0 1px 3px rgba(0, 0, 0, 0.25)',
  },
});
