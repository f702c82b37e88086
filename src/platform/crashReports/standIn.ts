import { offerControls } from '../controls';
import type { CrashReportControls, CrashReports } from './types';

const MAX_LINES = 500;

const recorded: CrashReportControls = { lines: [], attributes: {} };

export const crashReports: CrashReports = {
  log(line) {
    recorded.lines.push(line);
    if (recorded.lines.length > MAX_LINES) recorded.lines.shift();
  },
  setAttribute(name, value) {
    recorded.attributes[name] = value;
  },
  setUserId(id) {
    recorded.userId = id;
  },
  isEnabled: () => false,
  hasCrashedBefore: async () => false,
  crash: () => crashReports.log('crash'),
};

offerControls('crashReports', recorded);
