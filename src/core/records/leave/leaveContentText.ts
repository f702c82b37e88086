import { i18nKeys } from '@/i18n/i18nKeys';
import { LeaveContent } from './enums';

/** The text key of each kind of leave contact, in the order in which they are offered. */
export const leaveContentMap = new Map([
  [LeaveContent.Leave_Option_Leave, i18nKeys.LEAVE_OPTION_LEAVE],
  [LeaveContent.Leave_Option_Delay, i18nKeys.LEAVE_OPTION_DELAY],
  [LeaveContent.Leave_Option_Leave_Early, i18nKeys.LEAVE_OPTION_LEAVE_EARLY],
  [LeaveContent.Leave_Option_Bus, i18nKeys.LEAVE_OPTION_BUS],
] as const);

export type LeaveContentText = ReturnType<typeof leaveContentMap.get> & string;

/** Nothing for a number that is no `LeaveContent`. */
export function getLeaveContentTextMessageKey(content: number): LeaveContentText | undefined {
  const texts: ReadonlyMap<number, LeaveContentText> = leaveContentMap;
  return texts.get(content);
}
