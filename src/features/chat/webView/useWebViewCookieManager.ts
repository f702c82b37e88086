import { useMemo } from 'react';
import { guid } from '@/common/guid';
import { useSelector } from '@/core/store';
import { useInstitutionBaseInfo } from '@/core/teacher';
import { buildScriptForUpdateCookieWhenAuthChange } from './cookieScript';

/** Another teacher or a new token makes another web view, which signs in anew. */
export function useWebViewCookieManager() {
  const token = useSelector(({ auth }) => auth.token);
  const teacherId = useInstitutionBaseInfo()?.teacherId;

  // By hand, since a key of its own for each drawing would load the page over and over.
  return useMemo(
    () => ({
      webViewKey: guid(),
      scriptBeforeLoad: buildScriptForUpdateCookieWhenAuthChange(teacherId, token ?? ''),
    }),
    [teacherId, token],
  );
}
