import { useEffect } from 'react';
import { initUserIdForFirebaseCrashlytics } from '@/core/crashReports';
import { deviceScreen } from '@/platform/screen';

/** Stands in while the stored state is read; the splash screen covers it. */
export function Loading() {
  useEffect(() => {
    initUserIdForFirebaseCrashlytics();
    return () => {
      // Only now does the store hold the user of the restored session.
      initUserIdForFirebaseCrashlytics();
      void deviceScreen.hideSplash();
    };
  }, []);
  return null;
}
