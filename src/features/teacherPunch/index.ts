export { Background } from './components/Background';
export { PunchSubmit } from './components/panel/PunchSubmit';
export { PunchSuccess } from './components/success/PunchSuccess';
export { useTeacherPunchLocalSetting, useTeacherPunchSound } from './localSetting';
