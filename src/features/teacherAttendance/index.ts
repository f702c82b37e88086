export * from './api';
export { Cap } from './components/list/Cap';
export { DayList } from './components/list/DayList';
export { Line } from './components/Line';
export { AdmitStatus } from './detail/AdmitStatus';
export { ApplyDetailCore } from './detail/ApplyDetailCore';
export * from './rules';
export type * from './types';
export {
  getBizLogCoreContentForTeacherApply,
  getLeaveTypeName,
  useConfirmSaveApply,
} from './saving';
export { KindCapsules, useBuildCoreInfo } from './shared';
