import { hasReason, service } from '@/core/http';
import type { MomentListRequest, MomentRecord, NewMoment } from './types';

const sns = service('snsV2');

export const getMomentList = (request: MomentListRequest) =>
  sns.search<MomentRecord[]>('moment/zt/new-list', request);

export const getMomentById = (id: string) => sns.get<MomentRecord | null>(`moment/zt/${id}`);

export const deleteMomentById = (id: string) => sns.delete(`moment/zt/${id}`);

export const upsertMoment = (moment: NewMoment) =>
  sns.post('moment/zt', moment, { once: true, isRefused: hasReason });
