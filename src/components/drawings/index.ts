import { apgar } from './apgar';
import { bus } from './bus';
import { dot } from './dot';
import { guide } from './guide';
import { icons } from './icons';
import { kid } from './kid';
import { menu } from './menu';
import { tabs } from './tabs';
import { teacherApplyManage } from './teacherApplyManage';
import { teacherAttendance } from './teacherAttendance';
import { teacherPunch } from './teacherPunch';
import { user } from './user';

export type { Drawing, DrawingProps } from './createDrawing';

/**
 * Every drawing by group and name. Screens import the group that they show ("drawings/menu"), so that
 * the other groups load with the screens that need them.
 */
export const vectorDrawings = {
  apgar,
  bus,
  dot,
  guide,
  icons,
  kid,
  menu,
  tabs,
  teacherApplyManage,
  teacherAttendance,
  teacherPunch,
  user,
};
