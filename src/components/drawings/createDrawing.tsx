import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { Path, Svg } from 'react-native-svg';

export interface Shape {
  path: string;
  fill?: string;
  stroke?: string;
  width?: number;
}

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
        {shapes.map(({ path, fill = 'none', stroke, width: line }, index) => (
          <Path
            key={index}
            d={path}
            fill={fill}
            stroke={stroke}
            strokeLinecap="round"
            strokeLinejoin="round"
            strokeWidth={line}
          />
        ))}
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
