import { enumeration, type EnumValue } from '@/common/enumeration';
import { i18nKeys } from '@/i18n/i18nKeys';

export const LeaveStatus = enumeration({ unConfirmed: 0, confirmed: 1 });
export type LeaveStatus = EnumValue<typeof LeaveStatus>;

export const LeaveAction = enumeration({
  /** A parent sent the contact. */
  Submit: 0,
  /** A teacher confirmed it. */
  Agree: 1,
  Update: 2,
  /** A teacher entered it on the parent's behalf. */
  Agent: 3,
  CreatedTask: 99,
});
export type LeaveAction = EnumValue<typeof LeaveAction>;

export const LeaveContent = enumeration({
  Leave_Option_Leave: 0,
  Leave_Option_Delay: 1,
  Leave_Option_Leave_Early: 2,
  Leave_Option_Bus: 3,
});
export type LeaveContent = EnumValue<typeof LeaveContent>;

/** Whether the kid rides a bus. */
export const ByBusStatus = enumeration({ NotTake: 0, Take: 1 });
export type ByBusStatus = EnumValue<typeof ByBusStatus>;

/** The trip to school and the trip home. */
export const BusTag = enumeration({ Go: 1, Leave: 2 });
export type BusTag = EnumValue<typeof BusTag>;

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
