import { service } from '@/core/http';
import type { HealthRecordQuery, HealthRecordReply, HealthSetting } from './types';

const teaching = service('teachingV2');

export const getHealthOption = () => teaching.get<HealthSetting>('health/zt/setting');

/** The whole reply: one without success has no rows, and is no failure. */
export const getHealthRecord = (query: HealthRecordQuery) =>
  teaching.reply.post<HealthRecordReply>('health/zt/records', query);
