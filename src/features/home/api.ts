import { type ApiEnvelope, buildUri, FetchClient } from '@/core/http';
import type { TsAnnouncementInfo } from './types';

export async function getTsAnnouncement(): Promise<TsAnnouncementInfo> {
  const reply = await FetchClient.get<ApiEnvelope<TsAnnouncementInfo>>(
    buildUri('zmsV2', 'ts-announcement', 'zt'),
  );
  return reply.data.data;
}
