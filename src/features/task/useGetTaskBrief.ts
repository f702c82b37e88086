import { dateFormat } from '@/common/dates';
import { i18nKeys, useTranslate } from '@/i18n';
import type { TaskRecord } from './types';

/** Names a task in one line: who wrote it, when, and how many have answered. */
export function useGetTaskBrief() {
  const translate = useTranslate();
  return ({ Creator, Created, Replies }: TaskRecord) => {
    // Other clients of the service may leave the creator out.
    if (!Creator) return '';
    const replies =
      Replies.length > 0
        ? translate(i18nKeys.TASK_REPLIES_COUNT, { n: Replies.length })
        : translate(i18nKeys.TASK_LABEL_TASK_NO_REPLY);
    return `${translate(Creator.StaffName)} ${dateFormat(Created, 'MM/dd HH:mm')}${replies}`;
  };
}
