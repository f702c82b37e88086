import type { Drawing } from '@/components/drawings';
import { menu } from '@/components/drawings/menu';
import type { MenuKey } from '@/core/teacher';
import { i18nKeys } from '@/i18n';

export interface MenuItemConfig {
  /** Also the route that the menu opens. */
  key: MenuKey | 'menuCenter';
  /** A text key. */
  name: string;
  icon: Drawing;
  /** Shown while only the kids' records may be opened. */
  gakuhiIcon: Drawing;
}

/** Every menu in its fixed order. */
export const menuItemList: readonly MenuItemConfig[] = [
  { key: 'leave', name: i18nKeys.QK_LEAVE, icon: menu.leave, gakuhiIcon: menu.leave_gray },
  { key: 'bus', name: i18nKeys.QK_BUS, icon: menu.bus, gakuhiIcon: menu.bus_gray },
  { key: 'comment', name: i18nKeys.QK_COMMENT, icon: menu.comment, gakuhiIcon: menu.comment_gray },
  { key: 'health', name: i18nKeys.QK_HEALTH, icon: menu.health, gakuhiIcon: menu.health_gray },
  { key: 'notice', name: i18nKeys.QK_NOTICE, icon: menu.notice, gakuhiIcon: menu.notice_gray },
  { key: 'moment', name: i18nKeys.QK_MOMENT, icon: menu.moment, gakuhiIcon: menu.moment_gray },
  { key: 'kid', name: i18nKeys.QK_KID_INFO, icon: menu.kid, gakuhiIcon: menu.kid },
  {
    key: 'attendance',
    name: i18nKeys.QK_ATTENDANCE,
    icon: menu.attendance,
    gakuhiIcon: menu.attendance_gray,
  },
  { key: 'record', name: i18nKeys.QK_RECORD, icon: menu.record, gakuhiIcon: menu.record_gray },
  { key: 'daycare', name: i18nKeys.QK_DAYCARE, icon: menu.daycare, gakuhiIcon: menu.daycare_gray },
  { key: 'apply', name: i18nKeys.QK_APPLY, icon: menu.apply, gakuhiIcon: menu.apply_gray },
  { key: 'punch', name: i18nKeys.QK_PUNCH, icon: menu.punch, gakuhiIcon: menu.punch_gray },
  {
    key: 'menuCenter',
    name: i18nKeys.QK_MENU_CENTER,
    icon: menu.more,
    gakuhiIcon: menu.more_gray,
  },
  {
    key: 'qKFileBox',
    name: i18nKeys.QK_FILE_BOX,
    icon: menu.fileBox,
    gakuhiIcon: menu.fileBox_gray,
  },
  {
    key: 'teacherPunch',
    name: i18nKeys.QK_TEACHER_PUNCH,
    icon: menu.teacherPunch,
    gakuhiIcon: menu.teacherPunch,
  },
  {
    key: 'teacherAttendance',
    name: i18nKeys.QK_TEACHER_ATTENDANCE,
    icon: menu.teacherAttendance,
    gakuhiIcon: menu.teacherAttendance,
  },
  {
    key: 'teacherPunchManage',
    name: i18nKeys.QK_TEACHER_PUNCH_MANAGE,
    icon: menu.teacherPunchManage,
    gakuhiIcon: menu.teacherPunchManage,
  },
  {
    key: 'teacherApplyManage',
    name: i18nKeys.QK_TEACHER_APPLY_MANAGE,
    icon: menu.teacherApplyManage,
    gakuhiIcon: menu.teacherApplyManage,
  },
  {
    key: 'teacherShiftPreference',
    name: i18nKeys.QK_TEACHER_PREFERENCE,
    icon: menu.teacherShiftPreference,
    gakuhiIcon: menu.teacherShiftPreference,
  },
  {
    key: 'contactBook',
    name: i18nKeys.QK_CONTACT_BOOK,
    icon: menu.contactBook,
    gakuhiIcon: menu.contactBook_gray,
  },
];

/** The menus of the staff's own matters, which have a panel to themselves. */
const teacherMenuKeys: MenuItemConfig['key'][] = [
  'teacherPunch',
  'teacherAttendance',
  'teacherPunchManage',
  'teacherApplyManage',
  'teacherShiftPreference',
];

const menuItems = new Map<string, MenuItemConfig>(menuItemList.map((item) => [item.key, item]));

/** In the order of the keys; one that the table does not know is left out. */
export const buildMenus = (menuKeys: readonly string[]): MenuItemConfig[] =>
  menuKeys.flatMap((key) => menuItems.get(key) ?? []);

export function groupMenus(menus: readonly MenuItemConfig[]) {
  const isTeacherMenu = ({ key }: MenuItemConfig) => teacherMenuKeys.includes(key);
  return {
    kidMenus: menus.filter((item) => !isTeacherMenu(item)),
    teacherMenus: menus.filter(isTeacherMenu),
  };
}
