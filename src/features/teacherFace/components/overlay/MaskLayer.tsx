import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/components/tokens';
import { Path, Svg } from '@/platform/svg';
import { type Arc, type Point, useMaskLayer } from './useMaskLayer';

interface MaskLayerProps {
  cameraRect: { width: number; height: number };
  isCameraReady: boolean;
  /** Closes the frame round the square. */
  isComplete: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

const RADIUS = 12;

const line = (...points: Point[]) => points.map(({ x, y }) => `${x} ${y}`).join('L');
const drawCorner = ({ arcStart, arcEnd }: Arc) =>
  `${line(arcStart)}A${RADIUS} ${RADIUS} 0 0 1 ${line(arcEnd)}`;
const drawBracket = (arc: Arc) =>
  `M${line(arc.startPoint)}L${drawCorner(arc)}L${line(arc.endPoint)}`;

/** Veils the camera's picture but for the square in which a face is to be. */
export function MaskLayer({
  cameraRect,
  isCameraReady,
  isComplete,
  containerStyle,
}: MaskLayerProps) {
  const { innerRect, outerRect, ...arcs } = useMaskLayer(cameraRect);
  const { topLeftArc, topRightArc, bottomRightArc, bottomLeftArc } = arcs;
  const corners = [topLeftArc, topRightArc, bottomRightArc, bottomLeftArc];
  const [inner, outer] = [innerRect, outerRect].map(
    (rect) => `M${line(rect.topLeft, rect.topRight, rect.bottomRight, rect.bottomLeft)}Z`,
  );
  return (
    <View aria-hidden style={[styles.layer, containerStyle]}>
      <Svg height={outerRect.height} width={outerRect.width}>
        <Path d={`${outer}${inner}`} fill="rgba(102, 102, 102, 0.8)" fillRule="evenodd" />
        <Path
          d={
            isComplete
              ? `M${corners.map(drawCorner).join('L')}Z`
              : corners.map(drawBracket).join('')
          }
          fill="none"
          stroke={isComplete || isCameraReady ? colors.icon.success : colors.background.delete}
          strokeLinecap="round"
          strokeWidth={4}
        />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, left: 0, pointerEvents: 'none' },
});
