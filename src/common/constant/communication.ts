import { enumeration, type EnumValue } from '../enumeration';
import { namespace } from '../namespace';
import { textOf } from './described';

export const NoticeLabelReservedCode = namespace<Record<string, number>>({
  注文管理: 91,
  申込管理: 92,
  アンケート: 93,
  園児管理: 94,
  健康観察: 95,
});

export const ReceiveType = enumeration({ Kid: 0, Class: 1 });
export type ReceiveType = EnumValue<typeof ReceiveType>;

export const SchedulerJobType = enumeration({ Event: 1, Message: 2, Notice: 3 });

export const EventType = enumeration({ Calendar: 0, SchoolDay: 2, RestDay: 1 });
export type EventType = EnumValue<typeof EventType>;

export const MAIL_OVERVIEW_STATUS = enumeration({
  SUCCEED: 0,
  FAILED: 1,
  PROCESS: 2,
  OPEN_ALL: 9,
  OPEN_SOME: 10,
});

export const SENDGRID_STATUS = enumeration({
  processed: 0,
  dropped: 1,
  deferred: 2,
  delivered: 3,
  bounce: 4,
  spamreport: 8,
});

/** The system folders of the file box. */
export const QKCloudFileBoxSystemType = namespace({
  Task: 'task',
  Notice: 'notice',
  Event: 'event',
  BillNotice: 'billnotice',
} as const);

/** How far the publication of the file box's files to parents is. */
export const QkCloudCategoryStatus = enumeration(
  { WaitPublic: 1, IsPublic: 2, PublicEnd: 3, NoSetting: 4 },
  {
    getDescription: textOf({ 1: '公開待ち', 2: '公開中', 3: '公開終了', 4: '公開しない' }),
    getColor: textOf({ 1: '#72adf2', 2: '#87cf8e', 3: '#aaaaaa', 4: '#aaaaaa' }),
  },
);
export type QkCloudCategoryStatus = EnumValue<typeof QkCloudCategoryStatus>;

export const QkCloudCategoryPublicType = enumeration(
  { All: 1, Coc: 2, KidInSchool: 3 },
  { getDescription: textOf({ 1: 'すべて', 2: 'クラス限定', 3: '在園児限定' }) },
);
export type QkCloudCategoryPublicType = EnumValue<typeof QkCloudCategoryPublicType>;

export const ChannelVideoType = enumeration({ NormalVideo: 1, DaycareVideo: 2 });
export type ChannelVideoType = EnumValue<typeof ChannelVideoType>;

export const HELPORTAL_TYPE = enumeration({
  Guide: 1,
  Design: 2,
  Introduction: 3,
  SwitchYearVideo: 4,
  NoticeVideo: 5,
});
