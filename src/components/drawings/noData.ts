import { withText } from './createDrawing';
import { noData as shapes } from './shapes/noData';

/** What an empty list shows. */
export const noData = {
  no_data_jp: withText(shapes.kid, shapes.text_jp),
  no_data_en: withText(shapes.kid, shapes.text_en),
  teacher_no_data_jp: withText(shapes.teacher, shapes.text_jp),
  teacher_no_data_en: withText(shapes.teacher, shapes.text_en),
};
