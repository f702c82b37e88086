import type { BadgeState } from '@/core/store';

/** The number on the launcher icon; chats and approvals are no part of it. */
export function sumBadgeCount({ home, calendar, task, user }: BadgeState): number {
  return home.comment + home.leave + calendar + task + user;
}
