import { createDrawing } from './createDrawing';
import { createDrawings } from './createDrawings';
import { menu as shapes } from './shapes/menu';
import { toGray } from './toGray';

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
