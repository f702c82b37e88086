import { Path, Svg } from '@/platform/svg';
import type { HighlightRect, ZoneLook } from './types';

interface MaskProps {
  color: string;
  hole?: HighlightRect;
  screen: { width: number; height: number };
  look: ZoneLook;
}

function drawHole(
  { left, top, width, height }: HighlightRect,
  { shape, borderRadius = 0, borderRadiusObject, maskOffset = 0 }: ZoneLook,
) {
  const [w, h] = [width + 2 * maskOffset, height + 2 * maskOffset];
  const largest = Math.min(w, h) / 2;
  const radius = (corner: keyof NonNullable<typeof borderRadiusObject>) =>
    shape === 'circle' ? largest : Math.min(largest, borderRadiusObject?.[corner] ?? borderRadius);
  const [a, b, c, d] = [
    radius('topLeft'),
    radius('topRight'),
    radius('bottomRight'),
    radius('bottomLeft'),
  ];
  return [
    `M${left - maskOffset + a} ${top - maskOffset}`,
    `h${w - a - b}a${b} ${b} 0 0 1 ${b} ${b}`,
    `v${h - b - c}a${c} ${c} 0 0 1 ${-c} ${c}`,
    `h${c + d - w}a${d} ${d} 0 0 1 ${-d} ${-d}`,
    `v${d + a - h}a${a} ${a} 0 0 1 ${a} ${-a}z`,
  ].join('');
}

export const Mask = ({ color, hole, screen: { width, height }, look }: MaskProps) => (
  <Svg aria-hidden width={width} height={height}>
    <Path
      d={`M0 0h${width}v${height}h${-width}z${hole ? drawHole(hole, look) : ''}`}
      fill={color}
      fillRule="evenodd"
    />
  </Svg>
);
