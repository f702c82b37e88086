import {
  initServerNameForFirebaseAnalytics,
  initServerNameForFirebaseCrashlytics,
} from '@/core/crashReports';
import {
  handleFCMBackgroundOrQuitStateMessage,
  handlePressNotificationOnBackground,
} from '@/core/push';

/** What every launch does, also one that only delivers a push message. */
export function initFirebase() {
  handleFCMBackgroundOrQuitStateMessage();
  handlePressNotificationOnBackground();
  initServerNameForFirebaseCrashlytics();
  initServerNameForFirebaseAnalytics();
}
