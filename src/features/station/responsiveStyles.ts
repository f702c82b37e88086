import {
  type ImageStyle,
  StyleSheet,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { useOrientationChange } from '@/core/hooks';

/** The font sizes of a station that is read from a step away. */
export const PunchLargeFontSize = {
  methodIcon: 60,
  xxxxxl: 32,
  xxxxl: 28,
  xxxl: 24,
  xxl: 20,
  xl: 18,
  l: 16,
} as const;

type AnyStyle = StyleProp<ViewStyle | TextStyle | ImageStyle>;
type Overrides<Sheet> = { [Name in keyof Sheet]?: AnyStyle };

/** One set of all: for each name the later properties win. */
export function mergeStyleSheet<Sheet extends object>(
  sheets: readonly [Sheet, ...(Overrides<Sheet> | null | undefined)[]],
): Sheet {
  const given = sheets.filter((sheet) => sheet !== null && sheet !== undefined);
  const names = new Set(given.flatMap((sheet) => Object.keys(sheet))) as Set<keyof Sheet>;
  const merged = [...names].map((name) => [
    name,
    StyleSheet.flatten(given.map((sheet) => sheet[name] as AnyStyle)),
  ]);
  return Object.fromEntries(merged) as Sheet;
}

interface StyleSets<Sheet> {
  small?: Sheet;
  normal: Sheet;
  large?: Sheet;
  superLarge?: Sheet;
}

/** The set for the width of the window, also after the device has been turned. */
export function useResponsiveStyles<Sheet>({
  normal,
  small = normal,
  large = normal,
  superLarge = large,
}: StyleSets<Sheet>): Sheet {
  const { isSmallDevice, isLargeDevice, isSuperLargeDevice } = useOrientationChange();
  if (isSuperLargeDevice) return superLarge;
  if (isLargeDevice) return large;
  return isSmallDevice ? small : normal;
}
