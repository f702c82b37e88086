import {
  getAnalytics,
  logScreenView,
  setDefaultEventParameters,
} from '@react-native-firebase/analytics';
import { hasFirebase } from '../hasFirebase';
import type { Analytics } from './types';

export const analytics: Analytics = {
  async setDefaultEventParameters(parameters) {
    if (hasFirebase) await setDefaultEventParameters(getAnalytics(), parameters);
  },
  async logScreenView(screen) {
    if (hasFirebase) await logScreenView(getAnalytics(), screen);
  },
};
