import { getDateStr } from '@/common/dates';
import { isIos, osName, osVersion } from '@/core/appInfo';
import { service } from '@/core/http';
import type { MessageTarget } from '@/core/unread';

const communication = service('communication');
const teaching = service('teachingV2');
const client = isIos ? 1 : 0;

/** A message of the service's operator to the staff of its institutions. */
export interface SystemMessage {
  _id: string;
  title: string;
  startDate: string;
  readDetail?: { isRead?: boolean } | null;
  /** Counts as read, whatever `readDetail` says. */
  isOld?: boolean;
}

interface SystemMessageCheck {
  sm?: SystemMessage[] | null;
  /** Empty while the teacher has not read the messages. */
  smsDetail?: unknown[] | null;
}

interface SystemExpirationNotice {
  name: string;
  content: string;
}

/** The messages to remind the teacher of, with the teacher's own read records. */
export const getMessageForDailyCheck = (
  target: MessageTarget,
  userId: number,
  institutionId: number,
) =>
  communication.reply.get<SystemMessageCheck>('message/getMessage', {
    params: { target, userId, institutionId, client },
  });

/** One page of messages, counted from 0. */
export async function getMessageSMList(
  target: MessageTarget,
  page: number,
  limit: number,
  userId: number,
  institutionId: number,
) {
  const params = { target, userId, page, limit, institutionId, client };
  return (await communication.reply.get<{ sm: SystemMessage[] }>('message', { params })).sm;
}

/** What the service says of this device's system and version. */
export const getSystemExpirationNotices = (readDate: string) =>
  teaching.search<{ rows: SystemExpirationNotice[] }>('systemExpirationNotice/getNotice', {
    readDate,
    nowDate: getDateStr(new Date()),
    system: osName,
    systemVs: osVersion,
  });
