import type { PushMessage } from '@/platform/push/types';

/** What a push message tells the app. */
export interface FcmExtras {
  /** "daily", "task", "teacherAdmit", "teacherApply", "chat" or "test". */
  category?: string;
  /** With "daily": "leave" or "comment". */
  tag?: string;
  institutionId?: number;
  teacherApplyId?: number;
  teacherApplyTitle?: string;
  /** The group of a group chat. */
  groupID?: string;
  /** The sender of a chat between two. */
  sendID?: string;
}

/** An empty record for a message without extras; null for one whose extras are damaged. */
export function parseFcmExtras(message?: Pick<PushMessage, 'data'> | null): FcmExtras | null {
  try {
    const extras: unknown = JSON.parse(message?.data?.extras ?? '{}');
    return typeof extras === 'object' && extras !== null ? extras : {};
  } catch {
    return null;
  }
}
