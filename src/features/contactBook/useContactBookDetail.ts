import { ContactBookItemTarget, ContactBookRecordType } from '@/common/constant/contactBook';
import { useContactBookDay, useContactBookSetting } from './queries';
import { prepareDetail } from './rules/detail';

/** What one side wrote about a kid on a day ("yyyy-MM-dd"). */
export function useContactBookDetail(kidId: number, type: ContactBookRecordType, day: string) {
  const isTeacher = type === ContactBookRecordType.Teacher;
  const { items, ...setting } = useContactBookSetting(
    isTeacher ? ContactBookItemTarget.Teacher : ContactBookItemTarget.Parent,
  );
  const { data, ...query } = useContactBookDay(kidId, day);
  return {
    ...prepareDetail({ items, contactBookDetail: data, type }),
    kid: data?.kid,
    loading: setting.isLoading || query.isLoading,
    /** Why there is nothing to show. */
    error: setting.error ?? (data ? null : query.error),
    refetch() {
      if (setting.error) setting.refetch();
      void query.refetch();
    },
  };
}

/** The parents' words and pictures of the day, for whoever writes the answer. */
export const useRefParentDetail = (kidId: number, day: string) =>
  useContactBookDetail(kidId, ContactBookRecordType.Parent, day);
