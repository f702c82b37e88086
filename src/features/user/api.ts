import { type ApiEnvelope, buildUri, FetchClient } from '@/core/http';
import type { MuteCategory, MuteRecord, QaItem, ZendeskSsoToken } from './types';

const muteUri = () => buildUri('teaching', 'teacher/mute/notifications');

export async function getMuteNotifications() {
  return (await FetchClient.get<{ mute: MuteRecord }>(muteUri())).data.mute;
}

export const setMuteNotifications = (category: MuteCategory, isMuted: boolean) =>
  FetchClient.post(muteUri(), { [category]: isMuted ? 1 : 0 });

export async function fetchQa() {
  const uri = buildUri('teachingV2', 'AppQA/list');
  return (await FetchClient.get<ApiEnvelope<QaItem[]>>(uri)).data.data;
}

export async function getZendeskSsoToken() {
  const uri = buildUri('workerV2', 'zendesk/sso-token');
  return (await FetchClient.post<ApiEnvelope<ZendeskSsoToken>>(uri)).data.data;
}

/** Asks the service to send a test message to this device; tells how many devices it reached. */
export async function testFcmPush(title: string, token: string) {
  const uri = buildUri('workerV2', 'fcm/zt/push-for-test');
  return (await FetchClient.post<ApiEnvelope<{ successCount?: number }>>(uri, { title, token }))
    .data.data;
}
