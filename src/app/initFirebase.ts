import {
  initServerNameForFirebaseAnalytics,
  initServerNameForFirebaseCrashlytics,
} from '@/core/crashReports';
// By their files: the first screen does without the counts that the rest of their room keeps.
import { handleFCMBackgroundOrQuitStateMessage } from '@/core/push/handleFCMBackgroundOrQuitStateMessage';
import { handlePressNotificationOnBackground } from '@/core/push/presses';

/** What every launch does, also one that only delivers a push message. */
export function initFirebase() {
  handleFCMBackgroundOrQuitStateMessage();
  handlePressNotificationOnBackground();
  initServerNameForFirebaseCrashlytics();
  initServerNameForFirebaseAnalytics();
}
