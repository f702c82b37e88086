import { Dimensions } from 'react-native';
import { useIsLandscape } from '@/core/hooks';

export interface Point {
  x: number;
  y: number;
}

/** As large as a camera in its overlay will be; its view tells the exact size a moment later. */
function guessSize() {
  const { width, height } = Dimensions.get('window');
  return width < height
    ? { width: width * 0.8, height: (width * 10) / 9 }
    : { width: width * 0.5, height: width * 0.75 };
}
const firstSize = guessSize();

/** Room for the messages below the square. */
const BANNER = 50;
const LEG = 50;
const OUTSIDE = 2;
const INSIDE = 10;

function getRect({ x, y }: Point, width: number, height: number) {
  return {
    topLeft: { x, y },
    topRight: { x: x + width, y },
    bottomLeft: { x, y: y + height },
    bottomRight: { x: x + width, y: y + height },
    width,
    height,
  };
}

/**
 * The bracket round a corner, drawn clockwise. `along` points from the corner to where the bracket
 * ends, `back` to where it starts, both along the sides of the square.
 */
function getArc({ x, y }: Point, back: Point, along: Point) {
  const at = (onBack: number, onAlong: number): Point => ({
    x: x + back.x * onBack + along.x * onAlong,
    y: y + back.y * onBack + along.y * onAlong,
  });
  return {
    startPoint: at(LEG, -OUTSIDE),
    arcStart: at(INSIDE, -OUTSIDE),
    arcEnd: at(-OUTSIDE, INSIDE),
    endPoint: at(-OUTSIDE, LEG),
  };
}
export type Arc = ReturnType<typeof getArc>;

const [right, down, left, up] = [
  { x: 1, y: 0 },
  { x: 0, y: 1 },
  { x: -1, y: 0 },
  { x: 0, y: -1 },
];

/** Where a face is to be, in the coordinates of the camera's view. */
export function useMaskLayer({
  width = firstSize.width,
  height = firstSize.height,
}: {
  width?: number;
  height?: number;
}) {
  const { isLandscape } = useIsLandscape();
  const top = width > height ? 30 : width * (isLandscape ? 0.2 : 0.1);
  const side = Math.ceil(height - BANNER - 2 * top);
  const innerRect = getRect({ x: Math.ceil((width - side) / 2), y: top }, side, side);
  return {
    innerRect,
    outerRect: getRect({ x: 0, y: 0 }, width, height),
    topLeftArc: getArc(innerRect.topLeft, down, right),
    topRightArc: getArc(innerRect.topRight, left, down),
    bottomRightArc: getArc(innerRect.bottomRight, up, left),
    bottomLeftArc: getArc(innerRect.bottomLeft, right, up),
  };
}
