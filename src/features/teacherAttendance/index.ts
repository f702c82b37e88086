export { Cap } from './components/list/Cap';
export { DayList } from './components/list/DayList';
export { KindCapsules } from './components/KindCapsules';
export { Line } from './components/Line';
export { ApplyDetailCore } from './detail/ApplyDetailCore';
export { getBizLogCoreContentForTeacherApply, getLeaveTypeName } from './operationLog';
export { useBuildCoreInfo } from './useBuildCoreInfo';
