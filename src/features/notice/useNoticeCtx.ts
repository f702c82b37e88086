import { Functionality } from '@/common/constant';
import { useContextQuery, useFuncPermission } from '@/core/teacher';

const rights = [Functionality['園のお知らせ_作成'], Functionality['園のお知らせ_管理']];

/** What the institution and the teacher's rights say about notices. */
export function useNoticeCtx() {
  const { data } = useContextQuery(({ teacher, institution }) => ({
    teacherId: teacher.id,
    institutionShortName: institution.shortName,
    hideInfZt: Boolean(institution.hideInfZt),
  }));
  const [permissionCreate = false, permissionManage = false] = useFuncPermission(rights);
  return {
    teacherId: data?.teacherId,
    institutionShortName: data?.institutionShortName,
    hideInfZt: data?.hideInfZt ?? false,
    permissionCreate,
    permissionManage,
  };
}
