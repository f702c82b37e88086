import { createDrawings, withText } from './createDrawing';
import { bus as shapes } from './shapes/bus';
import { notSharing } from './shapes/notSharing';

export const bus = {
  ...createDrawings(shapes),
  not_sharing_geo_en: withText(notSharing.bus, notSharing.text_en),
  not_sharing_geo_jp: withText(notSharing.bus, notSharing.text_jp),
};
