import type { Shapes } from './createDrawing';

/** The grey that is as light as the colour ("#RRGGBB"), a little paler, since it shows what is off. */
export function grayOf(colour: string) {
  const value = Number.parseInt(colour.slice(1), 16);
  const light = 0.3 * (value >> 16) + 0.59 * ((value >> 8) & 0xff) + 0.11 * (value & 0xff);
  const level = Math.round(light * 0.85 + 255 * 0.15).toString(16);
  return `#${level.repeat(3)}`;
}

export function toGray({ shapes, ...rest }: Shapes): Shapes {
  return {
    ...rest,
    shapes: shapes.map((shape) => ({
      ...shape,
      ...(shape.fill && { fill: grayOf(shape.fill) }),
      ...('stroke' in shape && shape.stroke && { stroke: grayOf(shape.stroke) }),
    })),
  };
}
