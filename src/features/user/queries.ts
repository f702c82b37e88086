import { noCacheQueryKeys, PAGE_SIZE, useInfiniteQuery, useQuery } from '@/core/query';
import { useSelector } from '@/core/store';
import { useInstitutionBaseInfo, useShouldShowChatTab } from '@/core/teacher';
import { getMessageTarget } from '@/core/unread';
import { useUserProfileQuery } from '@/features/account';
import { getMessageSMList } from '@/features/systemMessages';
import { i18nKeys, type TextKey } from '@/i18n';
import { fetchQa, getMuteNotifications } from './api';
import type { MuteCategory } from './types';

/** The account as the service knows it; until it has answered, as the session does. */
export function useOwnProfile() {
  const user = useSelector(({ auth }) => auth.user);
  const { data, refetch } = useUserProfileQuery(false);
  return { profile: data ?? user, refetch };
}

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

/** The kinds of push messages that concern the teacher. */
export function useMuteNotifications() {
  const hasChat = useShouldShowChatTab();
  return useQuery(noCacheQueryKeys.user.muteNotification.list.toKey(), async () => {
    const mute = await getMuteNotifications();
    return categories
      .filter(({ category }) => category !== 'chat' || hasChat)
      .map((row): MuteRow => ({ ...row, isOn: !mute[row.category] }));
  });
}

/** The messages of the service's operator. */
export function useSystemMessages() {
  const { id = 0, teacherId = 0, teacherType } = useInstitutionBaseInfo() ?? {};
  const target = getMessageTarget(teacherType);
  const pageSize = PAGE_SIZE.sm;
  return useInfiniteQuery(
    noCacheQueryKeys.user.sm.smList.toKeyWithArgs(target, pageSize, teacherId, id),
    async (page) => ({
      list: await getMessageSMList(target, page, pageSize, teacherId, id),
      pageSize,
    }),
  );
}

export const useFrequentQuestions = () =>
  useQuery(noCacheQueryKeys.user.help.qaList.toKey(), fetchQa);
