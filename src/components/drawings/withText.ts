import { createDrawing, type Shapes } from './createDrawing';

/** A picture with its lettering, which lies in a box of the same size. */
export const withText = (picture: Shapes, text: Shapes) =>
  createDrawing({ ...picture, shapes: [...picture.shapes, ...text.shapes] });
