import { useEffect } from 'react';
import { useSelector } from '@/core/store';
import { crashReports } from '@/platform/crashReports';

export function useInstitutionLogForCrashlytics() {
  const institutionId = useSelector(({ auth }) => auth.institution?.id);
  useEffect(() => crashReports.log(`institutionId: ${institutionId}`), [institutionId]);
}
