export { recordAppInfo, recordAppStart, reportFCMToken, saveBadgeCount } from './api';
export {
  type AppInformationRecord,
  getDefaultRecordAppInformationData,
  pushRegistration,
} from './appInformation';
export { clearTestLogs, getTestLogs, getTestLogsWriter, log, writeFCMTestLog } from './testLog';
export { useCollectAppInfo } from './useCollectAppInfo';
export { reportToken, useReportFCMToken } from './useReportFCMToken';
