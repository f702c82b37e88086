export { Cap } from './components/list/Cap';
export { DayList } from './components/list/DayList';
export { Line } from './components/Line';
export { ApplyDetailCore } from './detail/ApplyDetailCore';
export { getBizLogCoreContentForTeacherApply, getLeaveTypeName } from './saving';
export { KindCapsules, useBuildCoreInfo } from './shared';
