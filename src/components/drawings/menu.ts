import { type Shapes, createDrawing, createDrawings } from './createDrawing';
import { menu as shapes } from './shapes/menu';

/** The grey that is as light as the colour ("#RRGGBB"), a little paler, since it shows what is off. */
export function grayOf(colour: string) {
  const value = Number.parseInt(colour.slice(1), 16);
  const light = 0.3 * (value >> 16) + 0.59 * ((value >> 8) & 0xff) + 0.11 * (value & 0xff);
  const level = Math.round(light * 0.85 + 255 * 0.15).toString(16);
  return `#${level.repeat(3)}`;
}

function toGray({ shapes, ...rest }: Shapes): Shapes {
  return {
    ...rest,
    shapes: shapes.map((shape) => ({
      ...shape,
      ...(shape.fill && { fill: grayOf(shape.fill) }),
      ...('stroke' in shape && shape.stroke && { stroke: grayOf(shape.stroke) }),
    })),
  };
}

/** The pictures of the Home menus; those that can be switched off also have a grey form. */
export const menu = {
  ...createDrawings(shapes),
  leave_gray: createDrawing(toGray(shapes.leave)),
  bus_gray: createDrawing(toGray(shapes.bus)),
  comment_gray: createDrawing(toGray(shapes.comment)),
  health_gray: createDrawing(toGray(shapes.health)),
  notice_gray: createDrawing(toGray(shapes.notice)),
  moment_gray: createDrawing(toGray(shapes.moment)),
  attendance_gray: createDrawing(toGray(shapes.attendance)),
  record_gray: createDrawing(toGray(shapes.record)),
  daycare_gray: createDrawing(toGray(shapes.daycare)),
  apply_gray: createDrawing(toGray(shapes.apply)),
  punch_gray: createDrawing(toGray(shapes.punch)),
  more_gray: createDrawing(toGray(shapes.more)),
  fileBox_gray: createDrawing(toGray(shapes.fileBox)),
  contactBook_gray: createDrawing(toGray(shapes.contactBook)),
};
