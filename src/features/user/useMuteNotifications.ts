import { noCacheQueryKeys, useMutation, useQuery, useQueryClient } from '@/core/query';
import { useShouldShowChatTab } from '@/core/teacher';
import { i18nKeys, type TextKey } from '@/i18n';
import { getMuteNotifications, setMuteNotifications } from './api';
import type { MuteCategory } from './types';

export interface MuteRow {
  category: MuteCategory;
  name: TextKey;
  /** Whether its messages come with sound and pop-up. */
  isOn: boolean;
}

const categories: Omit<MuteRow, 'isOn'>[] = [
  { category: 'leave', name: i18nKeys.USER_MUTE_NOTIFICATION_LEAVE },
  { category: 'message', name: i18nKeys.USER_MUTE_NOTIFICATION_MESSGAE },
  { category: 'task', name: i18nKeys.USER_MUTE_NOTIFICATION_TASK },
  { category: 'chat', name: i18nKeys.USER_MUTE_NOTIFICATION_CHAT },
];

const key = noCacheQueryKeys.user.muteNotification.list.toKey();

/** The kinds of push messages, and the switch of each. */
export function useMuteNotifications() {
  const hasChat = useShouldShowChatTab();
  const queryClient = useQueryClient();
  const query = useQuery(key, async (): Promise<MuteRow[]> => {
    const mute = await getMuteNotifications();
    return categories
      .filter(({ category }) => category !== 'chat' || hasChat)
      .map((row) => ({ ...row, isOn: !mute[row.category] }));
  });

  const { mutate } = useMutation(({ category, isOn }: MuteRow) =>
    setMuteNotifications(category, !isOn),
  );
  function toggle(row: MuteRow) {
    const next = { ...row, isOn: !row.isOn };
    queryClient.setQueryData<MuteRow[]>(key, (rows) =>
      rows?.map((other) => (other.category === row.category ? next : other)),
    );
    mutate(next);
  }
  return { ...query, toggle };
}
