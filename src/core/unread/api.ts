import { isIos } from '@/core/appInfo';
import { type ApiEnvelope, buildUri, FetchClient } from '@/core/http';

interface KidCount {
  leaveCount: number;
  commentCount: number;
}

/** The leave contacts and comments that wait for a teacher. */
export interface HomeUnhandledData {
  normalKids?: (KidCount & { kidId: number })[] | null;
  /** Kids outside every class and club. */
  noClassClubKids?: KidCount[] | null;
}

export async function getHomeUnhandledDataCount(
  kidIds: number[],
  isLoadAllComment: boolean,
): Promise<HomeUnhandledData | null> {
  const reply = await FetchClient.post<ApiEnvelope<HomeUnhandledData | null>>(
    buildUri('communicationV2', 'zt/home/data'),
    { kidIds, isLoadAllComment },
  );
  return reply.data.data ?? null;
}

/** Null leaves the badge as it is. */
const toCount = (value: unknown) => (typeof value === 'number' ? value : null);

/** How many tasks addressed to the teacher are unread. */
export async function getUnreadCount(): Promise<number | null> {
  const reply = await FetchClient.get<ApiEnvelope<number>>(
    buildUri('communicationV2', 'task', 'zt', 'unread', 'count'),
  );
  return toCount(reply.data.data);
}

export type MessageTarget = 'admin' | 'teacher';

/** How many messages of the service's operator the teacher has not read. */
export async function getMessageSMCount(
  target: MessageTarget,
  userId: number,
  institutionId: number,
): Promise<number | null> {
  const reply = await FetchClient.get<{ count: number }>(
    buildUri('communication', 'message/count'),
    {
      params: { target, userId, institutionId, client: isIos ? 1 : 0 },
    },
  );
  return toCount(reply.data.count);
}
