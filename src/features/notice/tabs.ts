import { namespace } from '@/common/namespace';
import { i18nKeys } from '@/i18n';
import { type NoticeListFilter, NoticeStatus } from './types';

export const NoticeListTabKeyEnum = namespace({
  Draft: 'draft',
  Sent: 'sent',
  Scheduled: 'scheduled',
});
export type NoticeListTabKeyEnum = (typeof NoticeListTabKeyEnum)[keyof typeof NoticeListTabKeyEnum];

const { Draft, Sent, Scheduled } = NoticeListTabKeyEnum;

const TABKEY_STATUS_PAIRS = [
  [Draft, NoticeStatus.Draft],
  [Sent, NoticeStatus.Sent],
  [Scheduled, NoticeStatus.Scheduled],
] as const;

export const getStatusByTabKey = (tabKey: NoticeListTabKeyEnum): NoticeStatus =>
  TABKEY_STATUS_PAIRS.find(([key]) => key === tabKey)?.[1] ?? NoticeStatus.Scheduled;

export const getTabKeyByStatus = (status: NoticeStatus): NoticeListTabKeyEnum =>
  TABKEY_STATUS_PAIRS.find(([, own]) => own === status)?.[0] ?? Scheduled;

interface NoticeTab {
  key: NoticeListTabKeyEnum;
  title: string;
  sort: NoticeListFilter['sort'];
}

/** In their order on the screen. */
export const NOTICE_TABS: readonly NoticeTab[] = [
  {
    key: Sent,
    title: i18nKeys.NOTICE_LIST_TAB_SENT,
    sort: { property: 'sendTime', value: 'desc' },
  },
  {
    key: Draft,
    title: i18nKeys.NOTICE_LIST_TAB_DRAFT,
    sort: { property: 'createTime', value: 'desc' },
  },
  {
    key: Scheduled,
    title: i18nKeys.NOTICE_LIST_TAB_SCHEDULED,
    sort: { property: 'sendTime', value: 'asc' },
  },
];
