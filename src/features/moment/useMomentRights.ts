import { Functionality } from '@/common/constant';
import { useFuncPermission, useTeacherQuery } from '@/core/teacher';
import type { MomentRecord } from './types';

const rights = [Functionality['動画チャンネル_作成'], Functionality['動画チャンネル_管理']];

export function useMomentRights() {
  const { data: teacher } = useTeacherQuery();
  const [canCreate = false, canManage = false] = useFuncPermission(rights);
  return {
    canCreate,
    /** Whoever may create moments also changes and deletes the own ones. */
    canChange: ({ sender }: MomentRecord) =>
      canManage || (canCreate && teacher !== undefined && sender.teacherId === teacher.id),
  };
}
