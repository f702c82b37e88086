import { service } from '@/core/http';
import type { OneDayPunchRequest, TeacherPunchDayRecord } from './types';

export const getOneDayTeacherPunch = (request: OneDayPunchRequest) =>
  service('teacherV2').search<TeacherPunchDayRecord>('teacher-punch/zt/daily', request);
