import { ContactBookItemTarget, ContactBookRecordType } from '@/common/constant/contactBook';
import { prepareDetail } from './detail';
import { useContactBookDay, useContactBookSetting } from './queries';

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
    /** The record as it stands now; nothing when it is gone or cannot be read. */
    async readRecord() {
      const { data: newest, isSuccess } = await query.refetch();
      return isSuccess ? newest?.records.find((it) => it.type === type) : undefined;
    },
    refetch() {
      if (setting.error) setting.refetch();
      void query.refetch();
    },
  };
}

/** The parents' words and pictures of the day, for whoever writes the answer. */
export function useRefParentDetail(kidId: number, day: string) {
  const { loading, summaryItem, imageItem } = useContactBookDetail(
    kidId,
    ContactBookRecordType.Parent,
    day,
  );
  return { loading, summaryItem, imageItem };
}
