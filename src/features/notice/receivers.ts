import { namespace } from '@/common/namespace';
import { i18nKeys } from '@/i18n';
import type { NoticeReceiver, NoticeRecord } from './types';

const NoticeReceiveSealFilter = namespace({ All: 'all', Read: 'read', UnRead: 'unRead' });
export type NoticeReceiveSealFilter =
  (typeof NoticeReceiveSealFilter)[keyof typeof NoticeReceiveSealFilter];

export const SEAL_FILTERS = [
  { label: i18nKeys.QK_ALL, value: NoticeReceiveSealFilter.All },
  { label: i18nKeys.QK_READ, value: NoticeReceiveSealFilter.Read },
  { label: i18nKeys.QK_UNREAD, value: NoticeReceiveSealFilter.UnRead },
];

export const isShown = ({ isSeal }: ReceiverWithPhone, filter: NoticeReceiveSealFilter) =>
  filter === NoticeReceiveSealFilter.All || isSeal === (filter === NoticeReceiveSealFilter.Read);

export interface ReceiverWithPhone extends NoticeReceiver {
  /** Of the first guardian who has one. */
  phone: string;
  isSeal: boolean;
}

export function getReceiveListWithPhone(
  { receiverStudent }: Pick<NoticeRecord, 'receiverStudent'>,
  receivers: readonly NoticeReceiver[],
): ReceiverWithPhone[] {
  const phones = new Map<number, string>();
  for (const { kidId, parent } of receiverStudent) {
    const phone = parent?.find((guardian) => guardian.phone)?.phone;
    if (phone) phones.set(kidId, phone);
  }
  return receivers.map((row) => ({
    ...row,
    isSeal: Boolean(row.isSeal),
    phone: phones.get(row.kidId) ?? '',
  }));
}
