import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { colors, componentStyle, font, type ButtonTheme } from '@/components/tokens';

export type ButtonType = 'solid' | 'clear' | 'outline';

const MIN_HEIGHT = 2 * font.size.m + 10;

/** Widens the touchable height to 44. */
export const hitSlop = { top: (44 - MIN_HEIGHT) / 2, bottom: (44 - MIN_HEIGHT) / 2 };

/** Space between the title and what stands beside it. */
const GAP = 5;

export function getButtonStyle(
  type: ButtonType,
  theme: Partial<ButtonTheme> | undefined,
  disabled: boolean,
) {
  const { titleColor, titleDisabledColor, backgroundColor, outlineColor, iconColor, loadingColor } =
    { ...componentStyle.button.default, ...theme };
  const clearColor = disabled ? titleDisabledColor : titleColor;
  const color = type === 'solid' ? colors.text.inverse : clearColor;
  const background: Record<ButtonType, ViewStyle> = {
    solid: { backgroundColor },
    clear: { backgroundColor: colors.background.transparent },
    outline: {
      backgroundColor: colors.background.primary,
      borderColor: outlineColor,
      borderWidth: 1,
    },
  };
  return {
    container: [styles.container, background[type], disabled && styles.disabled],
    title: [styles.title, type === 'solid' && styles.solidTitle, { color }],
    iconColor: iconColor ?? color,
    iconSize: font.size.l,
    loadingColor: loadingColor ?? color,
  };
}

export const gapBeside = (title: unknown, isRight: boolean): TextStyle =>
  title === '' ? {} : isRight ? { marginLeft: GAP } : { marginRight: GAP };

const styles = StyleSheet.create({
  container: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: MIN_HEIGHT,
    paddingHorizontal: font.size.m,
    borderRadius: 8,
  },
  disabled: { opacity: 0.7 },
  title: { fontSize: font.size.m, flexShrink: 1 },
  // White on the light blue reads better so.
  solidTitle: { fontWeight: font.weight.bold },
});

/** Of a solid button that takes something away. */
export const deleteTheme = { backgroundColor: colors.background.delete };
/** Of a solid button that gives up, beside the one that goes on. */
export const cancelTheme = { backgroundColor: colors.background.darkenGrey };
