import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { Path, Svg, SvgText } from '@/platform/svg';
import { textFont } from './textFont';

/** A path with its colours, or a centred line of text, whose `y` is its baseline. */
export type Shape =
  | { path: string; fill?: string; stroke?: string; width?: number }
  | { text: string; x: number; y: number; size: number; fill: string };

export interface Shapes {
  size: [width: number, height: number];
  viewBox: string;
  shapes: Shape[];
}

export interface DrawingProps {
  width?: number | string;
  height?: number | string;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
  accessibilityLabel?: string;
  testID?: string;
}

export type Drawing = (props: DrawingProps) => React.ReactElement;

function drawShape(shape: Shape, index: number) {
  if ('text' in shape) {
    const { text, size, ...place } = shape;
    return (
      <SvgText key={index} {...place} fontFamily={textFont} fontSize={size} textAnchor="middle">
        {text}
      </SvgText>
    );
  }
  const { path, fill = 'none', stroke, width } = shape;
  return (
    <Path
      key={index}
      d={path}
      fill={fill}
      stroke={stroke}
      strokeLinecap="round"
      strokeLinejoin="round"
      strokeWidth={width}
    />
  );
}

const TOUCH_SIZE = 44;

export function createDrawing({ size, viewBox, shapes }: Shapes): Drawing {
  return function Drawing({
    width = size[0],
    height = size[1],
    style,
    onPress,
    accessibilityLabel,
    testID,
  }) {
    const isPicture = !onPress && accessibilityLabel !== undefined;
    const picture = (
      <Svg
        accessibilityLabel={onPress ? undefined : accessibilityLabel}
        aria-hidden={!isPicture}
        height={height}
        role={isPicture ? 'img' : undefined}
        style={[!onPress && style]}
        testID={onPress ? undefined : testID}
        viewBox={viewBox}
        width={width}
      >
        {shapes.map(drawShape)}
      </Svg>
    );
    if (!onPress) return picture;
    return (
      <Pressable
        accessibilityLabel={accessibilityLabel}
        accessibilityRole="button"
        hitSlop={Math.max(0, (TOUCH_SIZE - Number(height)) / 2) || 0}
        onPress={onPress}
        style={({ pressed }) => [style, pressed && { opacity: 0.5 }]}
        testID={testID}
      >
        {picture}
      </Pressable>
    );
  };
}

export function createDrawings<Name extends string>(table: Record<Name, Shapes>) {
  const drawings: Partial<Record<Name, Drawing>> = {};
  for (const name in table) drawings[name] = createDrawing(table[name]);
  return drawings as Record<Name, Drawing>;
}

/** A picture with its lettering, which lies in a box of the same size. */
export const withText = (picture: Shapes, text: Shapes) =>
  createDrawing({ ...picture, shapes: [...picture.shapes, ...text.shapes] });
