import { i18nKeys } from '@/i18n';

export const TASK_TABS = [
  { key: 'in', title: i18nKeys.TASK_SUBTITLE_NOTIFY, zone: 'taskNotify' },
  { key: 'out', title: i18nKeys.TASK_SUBTITLE_CONTRIBUTE, zone: 'taskContribute' },
  { key: 'favorite', title: i18nKeys.TASK_TAB_FAVORITE, zone: 'taskFavorite' },
] as const;

export type TaskTab = (typeof TASK_TABS)[number]['key'];

interface StatusFilter {
  key: string;
  value: string;
  label: string;
  /** How the service is asked for it. */
  query: { readStatus?: boolean; doneStatus?: boolean };
}

/** What can be picked out of the received tasks. */
export const TASK_STATUS_FILTERS = [
  { key: 'all', value: 'all', label: i18nKeys.QK_ALL, query: {} },
  { key: 'unread', value: 'unread', label: i18nKeys.TASK_HAS_UNREAD, query: { readStatus: false } },
  { key: 'read', value: 'read', label: i18nKeys.TASK_HAS_READ, query: { readStatus: true } },
  { key: 'unDone', value: 'unDone', label: i18nKeys.TASK_UNDONE, query: { doneStatus: false } },
] as const satisfies readonly StatusFilter[];

export type TaskStatusFilter = (typeof TASK_STATUS_FILTERS)[number];
