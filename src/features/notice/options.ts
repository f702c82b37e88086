import { i18nKeys } from '@/i18n';
import { NoticeEmailRange, NoticeImportance, NoticeReceiveType } from './types';

export const RECEIVE_TYPES = [
  { label: i18nKeys.QK_RECEIVETYPE_CLASS, value: NoticeReceiveType.Class },
  { label: i18nKeys.QK_RECEIVETYPE_KID, value: NoticeReceiveType.Kid },
] as const;

export const IMPORTANCES = [
  { label: i18nKeys.NOTICE_LABEL_NORMAL, value: NoticeImportance.Normal },
  { label: i18nKeys.NOTICE_LABEL_URGENT, value: NoticeImportance.Urgent },
] as const;

export const EMAIL_RANGES = [
  { label: i18nKeys.NOTICE_MAIL_NOT, value: NoticeEmailRange.Not },
  { label: i18nKeys.NOTICE_MAIL_NEED, value: NoticeEmailRange.Need },
  { label: i18nKeys.NOTICE_MAIL_ALL, value: NoticeEmailRange.All },
] as const;
