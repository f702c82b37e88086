import { useTourGuideControllerWithMapConfig } from '@/components/TourGuide';
import type { MenuKey } from '@/core/teacher';
import { i18nKeys } from '@/i18n';

/** What the tour of Home says at each zone; the menus have the names of their routes. */
const config = {
  start: i18nKeys.GUIDE_HOME_START_TIP,
  tab_home: i18nKeys.GUIDE_TAB_HOME,
  tab_calendar: i18nKeys.GUIDE_TAB_CALENDAR,
  tab_task: i18nKeys.GUIDE_TAB_TASK,
  tab_chat: i18nKeys.GUIDE_TAB_CHAT,
  tab_user: i18nKeys.GUIDE_TAB_USER,
  leave: i18nKeys.GUIDE_HOME_MENU_LEAVE,
  bus: i18nKeys.GUIDE_HOME_MENU_BUS,
  comment: i18nKeys.GUIDE_HOME_MENU_COMMENT,
  health: i18nKeys.GUIDE_HOME_MENU_HEALTH,
  notice: i18nKeys.GUIDE_HOME_MENU_NOTICE,
  moment: i18nKeys.GUIDE_HOME_MENU_MOMENT,
  kid: i18nKeys.GUIDE_HOME_MENU_KID,
  attendance: i18nKeys.GUIDE_HOME_MENU_ATTENDANCE,
  record: i18nKeys.GUIDE_HOME_MENU_RECORD,
  daycare: i18nKeys.GUIDE_HOME_MENU_DAYCARE,
  apply: i18nKeys.GUIDE_HOME_MENU_APPLY,
  punch: i18nKeys.GUIDE_HOME_MENU_PUNCH,
  contactBook: i18nKeys.GUIDE_HOME_MENU_CONTACT_BOOK,
  teacherPunch: i18nKeys.GUIDE_HOME_MENU_TEACHER_PUNCH,
  teacherPunchManage: i18nKeys.GUIDE_HOME_MENU_TEACHER_PUNCH_MANAGE,
  teacherAttendance: i18nKeys.GUIDE_HOME_MENU_TEACHER_ATTENDANCE,
  teacherApplyManage: i18nKeys.GUIDE_HOME_MENU_TEACHER_APPLY_MANAGE,
  teacherShiftPreference: i18nKeys.GUIDE_HOME_MENU_TEACHER_SHIFT_PREFERENCE,
  qKFileBox: i18nKeys.GUIDE_HOME_FILE_BOX,
  menuCenter: i18nKeys.GUIDE_HOME_MENU_CENTER,
  content: i18nKeys.GUIDE_HOME_CONTENT,
  end: i18nKeys.GUIDE_HOME_END_TIP,
} satisfies Record<MenuKey, string> & Record<string, string>;

/** Where the parts of Home begin in the order of its tour. */
export const homeGuideOrderOffset = {
  start: 0,
  rootTab: 5,
  menu: 20,
  teacherMenu: 50,
  content: 70,
  end: 100,
} as const;

export const useHomeGuide = () => useTourGuideControllerWithMapConfig('home', config);
