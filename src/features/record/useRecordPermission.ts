import { Functionality } from '@/common/constant';
import { useFuncPermission } from '@/core/teacher';

/** What the teacher may do with the records of the classes. */
export function useRecordPermission() {
  const [recordEditPermission = false, recordAdmitPermission = false, taskPermission = false] =
    useFuncPermission([
      Functionality.保育日誌_編集,
      Functionality.保育日誌_承認,
      Functionality.業務ボード,
    ]);
  return { recordEditPermission, recordAdmitPermission, taskPermission };
}
