import { noCacheQueryKeys, useQueryClient } from '@/core/query';
import { i18nKeys } from '@/i18n';
import type { ContactBookWriteResult } from '../types';

/** After a write every day list of the teachers and every detail is read anew. */
export function useInvalidateContactBook() {
  const client = useQueryClient();
  const { getContactBookTeacherList, getContactBookDetail } = noCacheQueryKeys.contactBook;
  return () => {
    for (const node of [getContactBookTeacherList, getContactBookDetail])
      void client.invalidateQueries({ queryKey: node.toKey() });
  };
}

export type Reply = Partial<ContactBookWriteResult> | null;

/** What the operation log says of the outcome. */
export const describeResult = (isDone: boolean, reply: Reply) => ({
  '結果 ': isDone ? '成功' : `失敗：${reply?.msgKey ?? ''}`,
});

export const refusals: Partial<Record<string, string>> = {
  CONTACT_BOOK_RECORD_STATUS_HAS_CHANGED: i18nKeys.CONTACT_BOOK_RECORD_STATUS_HAS_CHANGED,
  CONTACT_BOOK_RECORD_NOT_FOUND: i18nKeys.CONTACT_BOOK_RECORD_NOT_FOUND,
};

/** Why a record was not deleted, published or withdrawn. */
export const getRefusal = (reply: Reply) =>
  refusals[reply?.msgKey ?? ''] ?? i18nKeys.QK_SERVER_ERROR;
