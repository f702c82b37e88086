import { useEffect } from 'react';
import { crashReports } from '@/platform/crashReports';
import { useSelector } from '../store';

export function useInstitutionLogForCrashlytics() {
  const institutionId = useSelector(({ auth }) => auth.institution?.id);
  useEffect(() => crashReports.log(`institutionId: ${institutionId}`), [institutionId]);
}
