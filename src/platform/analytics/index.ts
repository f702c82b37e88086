import {
  getAnalytics,
  logScreenView,
  setDefaultEventParameters,
} from '@react-native-firebase/analytics';
import type { Analytics } from './types';

export const analytics: Analytics = {
  setDefaultEventParameters: (parameters) => setDefaultEventParameters(getAnalytics(), parameters),
  logScreenView: (screen) => logScreenView(getAnalytics(), screen),
};
