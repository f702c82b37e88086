import { getCrashlytics, log, setAttribute, setUserId } from '@react-native-firebase/crashlytics';
import type { CrashReports } from './types';

export const crashReports: CrashReports = {
  log: (line) => log(getCrashlytics(), line),
  setAttribute(name, value) {
    void setAttribute(getCrashlytics(), name, value);
  },
  setUserId(id) {
    void setUserId(getCrashlytics(), id);
  },
};
