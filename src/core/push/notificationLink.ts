import { openLink } from '@/core/openLink';
import { chatSlice, getLockedStation, store } from '@/core/store';
import type { FcmExtras } from './fcmExtras';

/** Titles come as they are or already encoded; either way the screen must show them whole. */
function encodeTitle(text: string): string {
  // Half an emoji, which remains where a title was cut to its length, has no encoded form.
  const title = text.replace(/[\uD800-\uDFFF]/gu, '');
  try {
    if (encodeURIComponent(decodeURIComponent(title)) === title) return title;
  } catch {
    // A lone "%": the title came as it is.
  }
  return encodeURIComponent(title);
}

function getPath(extras: FcmExtras, isCurrentInstitution: boolean): string | undefined {
  const { category, tag, teacherApplyId, teacherApplyTitle } = extras;
  switch (category) {
    case 'daily':
      return tag === 'leave' || tag === 'comment' ? tag : undefined;
    case 'task':
    case 'teacherAdmit':
    case 'chat':
      return category;
    case 'teacherApply':
      return isCurrentInstitution
        ? `teacherApply/${teacherApplyId}/${encodeTitle(teacherApplyTitle ?? '')}`
        : 'home';
    default:
      return undefined;
  }
}

/** Opens the screen that a push message is about. */
export function notificationLink(extras: FcmExtras): void {
  const { category, groupID, sendID, institutionId } = extras;
  const { institution } = store.getState().auth;
  const isCurrentInstitution = institution !== null && institution.id === institutionId;

  // A locked station opens nothing, and nothing once it is unlocked either.
  if (category === 'chat' && isCurrentInstitution && !getLockedStation()) {
    const partner = groupID ? { groupID } : { userID: sendID };
    store.dispatch(chatSlice.actions.setSwitchChatWith(partner));
  }

  const path = getPath(extras, isCurrentInstitution);
  if (path !== undefined) openLink(`rezuvevozer://${path}`);
}
