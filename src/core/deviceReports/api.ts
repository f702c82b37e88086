import { buildUri, FetchClient } from '@/core/http';
import type { AppInformationRecord } from './appInformation';
import { pushRegistration } from './pushRegistration';

/** Nobody waits for these reports, so none is worth a second attempt. */
const once = { headers: { ignoreRetry: true } };

export async function recordAppStart(): Promise<void> {
  try {
    await FetchClient.post(buildUri('gateway', 'app/zt/start'), {}, once);
  } catch {
    // A start that is not counted disturbs nobody.
  }
}

export function recordAppInfo(data: AppInformationRecord) {
  return FetchClient.post(buildUri('gateway', 'app-information'), { data }, once);
}

/** Tells the service where to send the account's push messages. */
export function reportFCMToken(token: string, email: string, source: string) {
  return FetchClient.post(buildUri('anonymous', 'workerV2', `fcm/token/report?source=${source}`), {
    token,
    email,
    extras: JSON.stringify({ source }),
    ...pushRegistration,
  });
}

export function saveBadgeCount({ email, badge }: { email: string; badge: number }) {
  return FetchClient.post(buildUri('workerV2', 'fcm/badge'), { email, badge, type: 1 }, once);
}
