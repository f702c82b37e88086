import { TeacherType } from '@/common/constant/institution';
import type { MessageTarget } from './api';

/** As whom the service's operator writes to a teacher. */
export const getMessageTarget = (teacherType?: number): MessageTarget =>
  teacherType === TeacherType.Administrator ? 'admin' : 'teacher';
