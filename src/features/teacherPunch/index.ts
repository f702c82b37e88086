export { Background } from './components/Background';
export { PunchLocation } from './components/location/PunchLocation';
export { PunchSubmit } from './components/panel/PunchSubmit';
export { PunchSuccess } from './components/success/PunchSuccess';
export { getPunchActionLabelName, groupPunchData } from './dayRecords';
export { useTeacherPunchLocalSetting, useTeacherPunchSound } from './localSetting';
export { getPunchColumns } from './punchColumns';
export { useOneDayTeacherPunch } from './queries';
export type { OneDayPunchData, PunchData, PunchTeacher, TeacherPunchDayRecord } from './types';
