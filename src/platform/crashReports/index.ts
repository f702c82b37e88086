import {
  crash,
  didCrashOnPreviousExecution,
  getCrashlytics,
  log,
  setAttribute,
  setUserId,
} from '@react-native-firebase/crashlytics';
import { hasFirebase } from '../hasFirebase';
import type { CrashReports } from './types';

export const crashReports: CrashReports = {
  log(line) {
    if (hasFirebase) log(getCrashlytics(), line);
  },
  setAttribute(name, value) {
    if (hasFirebase) void setAttribute(getCrashlytics(), name, value);
  },
  setUserId(id) {
    if (hasFirebase) void setUserId(getCrashlytics(), id);
  },
  isEnabled: () => hasFirebase && getCrashlytics().isCrashlyticsCollectionEnabled,
  hasCrashedBefore: async () => hasFirebase && didCrashOnPreviousExecution(getCrashlytics()),
  crash() {
    if (hasFirebase) crash(getCrashlytics());
  },
};
