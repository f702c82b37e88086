export * from './api';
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
