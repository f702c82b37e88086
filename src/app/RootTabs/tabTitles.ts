import { i18nKeys } from '@/i18n';

export const tabTitles: Record<string, string> = {
  home: i18nKeys.QK_TAB_HOME,
  calendar: i18nKeys.QK_TAB_CALENDAR,
  chat: i18nKeys.QK_TAB_CHAT,
  task: i18nKeys.QK_TAB_TASK,
  user: i18nKeys.QK_TAB_ME,
};
