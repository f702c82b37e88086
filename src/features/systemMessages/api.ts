import { getDateStr } from '@/common/dates';
import { isIos, osName, osVersion } from '@/core/appInfo';
import { type ApiEnvelope, buildUri, FetchClient } from '@/core/http';
import type { MessageTarget } from '@/core/unread';
import type { SystemExpirationNotice, SystemMessage, SystemMessageCheck } from './types';

const client = isIos ? 1 : 0;

/** The messages to remind the teacher of, with the teacher's own read records. */
export async function getMessageForDailyCheck(
  target: MessageTarget,
  userId: number,
  institutionId: number,
): Promise<SystemMessageCheck> {
  const uri = buildUri('communication', 'message/getMessage');
  const params = { target, userId, institutionId, client };
  return (await FetchClient.get<SystemMessageCheck>(uri, { params })).data;
}

/** One page of messages, counted from 0. */
export async function getMessageSMList(
  target: MessageTarget,
  page: number,
  limit: number,
  userId: number,
  institutionId: number,
): Promise<SystemMessage[]> {
  const uri = buildUri('communication', 'message');
  const params = { target, userId, page, limit, institutionId, client };
  return (await FetchClient.get<{ sm: SystemMessage[] }>(uri, { params })).data.sm;
}

/** What the service says of this device's system and version. */
export async function getSystemExpirationNotices(readDate: string) {
  const reply = await FetchClient.post<ApiEnvelope<{ rows: SystemExpirationNotice[] }>>(
    buildUri('teachingV2', 'systemExpirationNotice/getNotice'),
    { readDate, nowDate: getDateStr(new Date()), system: osName, systemVs: osVersion },
  );
  return reply.data.data;
}
