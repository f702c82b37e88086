import { enumeration, type EnumValue } from '../enumeration';
import { namespace } from '../namespace';

interface SelectableColor {
  /** A text key. */
  name: string;
  color: string;
  value: string;
  id: number;
  /** The number of the colour in the institution's calendar settings. */
  insColorValue: number;
}

export const COLOR_SELECT_ITEMS: readonly SelectableColor[] = [
  { name: 'QK_COLOR_RED', color: '#FF6666', value: 'red', id: 1, insColorValue: 0 },
  { name: 'QK_COLOR_DARK_BLUE', color: '#003371', value: 'darkBlue', id: 2, insColorValue: 1 },
  { name: 'QK_COLOR_ORANGE', color: '#FF8C00', value: 'orange', id: 3, insColorValue: 2 },
  { name: 'QK_COLOR_PINK', color: '#FFB6C1', value: 'pink', id: 4, insColorValue: 4 },
  { name: 'QK_COLOR_PURPLE', color: '#A895E2', value: 'purple', id: 5, insColorValue: 3 },
  { name: 'QK_COLOR_GREEN', color: '#5FBE7D', value: 'green', id: 6, insColorValue: 5 },
  { name: 'QK_COLOR_BLUE', color: '#55ABE5', value: 'blue', id: 7, insColorValue: 6 },
  { name: 'QK_COLOR_YELLOW', color: '#FFF100', value: 'yellow', id: 8, insColorValue: 7 },
  { name: 'QK_COLOR_BLACK', color: '#000000', value: 'black', id: 9, insColorValue: 8 },
];

function colorsBy(property: 'id' | 'value' | 'insColorValue'): Readonly<Record<string, string>> {
  return namespace(
    Object.fromEntries(COLOR_SELECT_ITEMS.map((item) => [item[property], item.color])),
  );
}

export const COLORS_SELECT_ID_COLOR_MAP = colorsBy('id');
export const COLORS_SELECT_VALUE_COLOR_MAP = colorsBy('value');
export const CALENDAR_COLOR_MAP = colorsBy('insColorValue');

export const ColorType = enumeration(
  {
    Red: 1,
    DarkBlue: 2,
    Orange: 3,
    Pink: 4,
    Purple: 5,
    Green: 6,
    Blue: 7,
    Yellow: 8,
    Black: 9,
  },
  {
    toColorValue: (id: number | null | undefined): string =>
      COLORS_SELECT_ID_COLOR_MAP[String(id)] ?? '',
  },
);
export type ColorType = EnumValue<typeof ColorType>;

const colorValues = {
  red: 0,
  darkBlue: 1,
  orange: 2,
  purple: 3,
  pink: 4,
  green: 5,
  blue: 6,
  yellow: 7,
  black: 8,
} as const;

/** The colours of labels, shifts and leaves. */
export const ColorValue = enumeration(colorValues);
export type ColorName = keyof typeof colorValues;
