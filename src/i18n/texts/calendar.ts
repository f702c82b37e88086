import type { TextTable } from '../types';

export const calendar = {
  CALENDAR_TITLE_CREATOR: { ja_jp: '作成者', en_us: 'Creator' },
  CALENDAR_TITLE_LAST_EDITOR: { ja_jp: '編集者', en_us: 'Editor' },
  CALENDAR_TITLE_EVENT_TYPE_DISTINGUISH: { ja_jp: '区分', en_us: 'Type' },
  CALENDAR_TITLE_DATE: { ja_jp: '日時', en_us: 'Duration' },
  CALENDAR_CHK_SEND_TO_PARENT: { ja_jp: '保護者用アプリに表示する', en_us: "Show in parent's App" },
  CALENDAR_LABEL_SEND_TIME: { ja_jp: '保護者向け公開時刻', en_us: 'Open Time' },
  CALENDAR_EVENT_ADDRESSEE_CLASS: { ja_jp: '宛先（クラス）', en_us: 'To(Class)' },
  CALENDAR_EVENT_ADDRESSEE_STUDENT: { ja_jp: '宛先（園児）', en_us: 'To(Kid)' },
  CALENDAR_CHECK_BEFORE_ALERT: { ja_jp: '保護者前日アラーム', en_us: 'Alert Before' },
  CALENDAR_CURRENT_DAY_ALERT: { ja_jp: '保護者当日アラーム', en_us: 'Alert At' },
  CALENDAR_EVENT_TYPE_CALENDAR: { ja_jp: 'カレンダー通り', en_us: '' },
  CALENDAR_EVENT_TYPE_HOLIDAY: { ja_jp: '休みの日', en_us: '' },
  CALENDAR_EVENT_TYPE_SCHOOL: { ja_jp: '登園日', en_us: '' },
  CALENDAR_STATUS_NO_SEND: { ja_jp: '先生限定公開', en_us: 'Not open' },
  CALENDAR_STATUS_WAIT_SEND: { ja_jp: '公開待ち', en_us: 'Waiting for open...' },
  CALENDAR_STATUS_ALREADY_SEND: { ja_jp: '公開中', en_us: 'Has been opened' },
  CALENDAR_TITLE_TO: { ja_jp: '宛先', en_us: 'To' },
} satisfies TextTable;
