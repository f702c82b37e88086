export * from './api';
export { Cap } from './components/list/Cap';
export { Line, lineStyle } from './components/Line';
export { AdmitStatus } from './detail/AdmitStatus';
export { ApplyDetailCore } from './detail/ApplyDetailCore';
export { findLeaveType } from './lookups';
export {
  useNewerLeaveTypes,
  useTeacherApplySettingListExQuery,
  useTeacherEnabledApplySettingListExQuery,
  useTeacherLeaveSettingQuery,
} from './queries';
export * from './rules';
export type * from './types';
export {
  getBizLogCoreContentForTeacherApply,
  getLeaveTypeName,
  RemainHoliday,
  useConfirmSaveApply,
  useRemainHoliday,
} from './saving';
export { KindCapsules, useBuildCoreInfo } from './shared';
