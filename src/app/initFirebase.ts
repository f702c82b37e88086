import { isTablet } from '@/core/appInfo';
import {
  initServerNameForFirebaseAnalytics,
  initServerNameForFirebaseCrashlytics,
} from '@/core/crashReports';
import {
  handleFCMBackgroundOrQuitStateMessage,
  handlePressNotificationOnBackground,
} from '@/core/push';
import { deviceScreen } from '@/platform/screen';

/** What every launch does, also one that only delivers a push message. */
export function initFirebase() {
  handleFCMBackgroundOrQuitStateMessage();
  handlePressNotificationOnBackground();
  initServerNameForFirebaseCrashlytics();
  initServerNameForFirebaseAnalytics();
  if (!isTablet) void deviceScreen.lockPortrait();
}
