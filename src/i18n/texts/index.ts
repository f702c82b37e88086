import { apply } from './apply';
import { attendance } from './attendance';
import { bus } from './bus';
import { calendar } from './calendar';
import { comment } from './comment';
import { contactBook } from './contactBook';
import { daycare } from './daycare';
import { face } from './face';
import { file } from './file';
import { forgotPassword } from './forgotPassword';
import { guide } from './guide';
import { health } from './health';
import { home } from './home';
import { kid } from './kid';
import { leave } from './leave';
import { login } from './login';
import { menuCenter } from './menuCenter';
import { moment } from './moment';
import { notice } from './notice';
import { permission } from './permission';
import { punch } from './punch';
import { pushTest } from './pushTest';
import { qk } from './qk';
import { qkcloud } from './qkcloud';
import { qkFileBox } from './qkFileBox';
import { record } from './record';
import { relevantInstitutions } from './relevantInstitutions';
import { selector } from './selector';
import { signUp } from './signUp';
import { sm } from './sm';
import { task } from './task';
import { teacherApplyManage } from './teacherApplyManage';
import { teacherAttendance } from './teacherAttendance';
import { teacherPreference } from './teacherPreference';
import { teacherPunch } from './teacherPunch';
import { teacherPunchManage } from './teacherPunchManage';
import { touchLogin } from './touchLogin';
import { user } from './user';
import { voice } from './voice';

export const textTables = {
  apply,
  attendance,
  bus,
  calendar,
  comment,
  daycare,
  file,
  forgotPassword,
  guide,
  health,
  home,
  kid,
  leave,
  qk,
  login,
  moment,
  notice,
  permission,
  punch,
  pushTest,
  record,
  relevantInstitutions,
  selector,
  signUp,
  sm,
  task,
  touchLogin,
  user,
  voice,
  qkcloud,
  menuCenter,
  qkFileBox,
  teacherPunch,
  teacherPunchManage,
  teacherAttendance,
  teacherApplyManage,
  teacherPreference,
  face,
  contactBook,
};
