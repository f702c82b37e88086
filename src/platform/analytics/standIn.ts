import { offerControls } from '../controls';
import type { Analytics, AnalyticsControls } from './types';

const MAX_SCREENS = 500;

const recorded: AnalyticsControls = { defaultParameters: {}, screens: [] };

export const analytics: Analytics = {
  async setDefaultEventParameters(parameters) {
    recorded.defaultParameters = parameters;
  },
  async logScreenView(screen) {
    recorded.screens.push(screen);
    if (recorded.screens.length > MAX_SCREENS) recorded.screens.shift();
  },
};

offerControls('analytics', recorded);
