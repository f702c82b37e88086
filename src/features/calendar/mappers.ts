import { i18nKeys } from '@/i18n';

type TextKeys = Readonly<Record<number, string | undefined>>;

export const CalendarEventTypeMapper: TextKeys = {
  0: i18nKeys.CALENDAR_EVENT_TYPE_CALENDAR,
  1: i18nKeys.CALENDAR_EVENT_TYPE_HOLIDAY,
  2: i18nKeys.CALENDAR_EVENT_TYPE_SCHOOL,
};

export const CalendarStatusMapper: TextKeys = {
  0: i18nKeys.CALENDAR_STATUS_NO_SEND,
  1: i18nKeys.CALENDAR_STATUS_WAIT_SEND,
  2: i18nKeys.CALENDAR_STATUS_ALREADY_SEND,
};
