import { service } from '@/core/http';
import { type AppInformationRecord, pushRegistration } from './appInformation';

const gateway = service('gateway');
/** Nobody waits for these reports, so none is worth a second attempt. */
const once = { once: true };

export async function recordAppStart(): Promise<void> {
  try {
    await gateway.post('app/zt/start', {}, once);
  } catch {
    // A start that is not counted disturbs nobody.
  }
}

export const recordAppInfo = (data: AppInformationRecord) =>
  gateway.post('app-information', { data }, once);

/** Tells the service where to send the account's push messages. */
export const reportFCMToken = (token: string, email: string, source: string) =>
  service('anonymous', 'workerV2').post(`fcm/token/report?source=${source}`, {
    token,
    email,
    extras: JSON.stringify({ source }),
    ...pushRegistration,
  });

export const saveBadgeCount = ({ email, badge }: { email: string; badge: number }) =>
  service('workerV2').post('fcm/badge', { email, badge, type: 1 }, once);
