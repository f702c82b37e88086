/*
 * Decides whether the current teacher may change a file, and tells the user when not. Callers need
 * just the boolean, as checkPermission shows the alert itself.
 */
import { Functionality } from '@/common/constant';
import { useAlert } from '@/components/alerts';
import { useFunctionalitiesQuery, useInstitutionBaseInfo } from '@/core/teacher';
import { i18nKeys } from '@/i18n';

const isAdmin = (functionalityIds: number[]) =>
  functionalityIds.includes(Functionality['VAzade_管理']);

/** Files may be moved and deleted by who has uploaded them and by administrators. */
export function useFilePermission() {
  const alert = useAlert();
  // Counts as no administrator until the functionalities are loaded.
  const { data: isQkFileBoxAdmin = false } = useFunctionalitiesQuery(isAdmin);
  const teacherId = useInstitutionBaseInfo()?.teacherId;

  function checkPermission(creatorId?: number | null): boolean {
    // Without the Boolean test, a file without creator would match a teacherId that is still
    // undefined.
    const isOwner = Boolean(creatorId) && creatorId === teacherId;
    if (isQkFileBoxAdmin || isOwner) return true;
    alert({ title: i18nKeys.QK_FILE_BOX, message: i18nKeys.QK_FILE_BOX_NO_PERMISSION_INFO });
    return false;
  }
  return { isQkFileBoxAdmin, checkPermission };
}
