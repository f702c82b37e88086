export { getOneDayTeacherPunch, getTeacherMonthlyPunchList } from './api';
export { Background } from './components/Background';
export { PunchLocation } from './components/location/PunchLocation';
export { PunchSubmit } from './components/panel/PunchSubmit';
export { PunchSuccess } from './components/success/PunchSuccess';
export { getDisplayTime, getPunchActionLabelName, groupPunchData } from './dayRecords';
export { useTeacherPunchLocalSetting, useTeacherPunchSound } from './localSetting';
export { getPunchColumns } from './punchColumns';
export { useOneDayTeacherPunch } from './queries';
export {
  type OneDayPunchData,
  type PunchData,
  type PunchTeacher,
  TeacherPunchActionTypeEnum,
  type TeacherPunchDayRecord,
} from './types';
