import { CurrentConfig } from '@/core/config';
import { openLink } from '@/core/openLink';
import { noCacheQueryKeys, PAGE_SIZE, useInfiniteQuery, useQueryClient } from '@/core/query';
import { useInstitutionBaseInfo, useTeacherQuery } from '@/core/teacher';
import { getMessageTarget, refreshUserCount } from '@/core/unread';
import { useUserEmail } from '@/features/account';
import { getMessageSMList, type SystemMessage } from '@/features/systemMessages';

/** Until then the message's page has told the service that it was read. */
const READING_TIME = 2000;

/** The messages of the service's operator, and the way to the page of one. */
export function useSystemMessages() {
  const queryClient = useQueryClient();
  const email = useUserEmail();
  const { data: teacher } = useTeacherQuery();
  const { id = 0, teacherId = 0, teacherType } = useInstitutionBaseInfo() ?? {};
  const target = getMessageTarget(teacherType);
  const pageSize = PAGE_SIZE.sm;
  const key = noCacheQueryKeys.user.sm.smList.toKeyWithArgs(target, pageSize, teacherId, id);
  const query = useInfiniteQuery(key, async (page) => ({
    list: await getMessageSMList(target, page, pageSize, teacherId, id),
    pageSize,
  }));

  function open({ _id }: SystemMessage) {
    setTimeout(() => {
      void queryClient.invalidateQueries({ queryKey: key });
      void refreshUserCount();
    }, READING_TIME);
    const name = encodeURIComponent(teacher?.name ?? '');
    openLink(
      `${CurrentConfig.PUBLIC_SERVER}/sp/${_id}?type=sm&t=${Date.now()}&userId=${teacherId}` +
        `&userName=${name}&target=teacher&email=${encodeURIComponent(email)}&pt=pt`,
    );
  }
  return { query, open };
}
