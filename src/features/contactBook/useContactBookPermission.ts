import { Functionality } from '@/common/constant/functionality';
import { useFuncPermission } from '@/core/teacher';

/** What the teacher may do with the contact book, besides reading it. */
export function useContactBookPermission() {
  const [hasEditPermission] = useFuncPermission([Functionality['連絡帳_編集']]);
  return { hasEditPermission };
}
