import { useSelector } from '@/core/store';
import { useInstitutionBaseInfo } from '@/core/teacher';
import { buildScriptForUpdateCookieWhenAuthChange } from './cookieScript';

/** Another teacher or a new token makes another web view, which signs in anew. */
export function useWebViewCookieManager() {
  const token = useSelector(({ auth }) => auth.token) ?? '';
  const teacherId = useInstitutionBaseInfo()?.teacherId;
  return {
    webViewKey: `${teacherId} ${token}`,
    scriptBeforeLoad: buildScriptForUpdateCookieWhenAuthChange(teacherId, token),
  };
}
