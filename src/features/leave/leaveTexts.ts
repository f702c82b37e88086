import { TIME } from '@/common/constant';
import { type DateLike, dateFormat } from '@/common/dates';
import { toDate } from '@/common/dates/dateLike';
import { BusTag, LeaveAction } from '@/core/records/leave';
import { i18nKeys } from '@/i18n';

/** A leave of one day ends a second before the next one begins. */
export const isMultiDay = (start: DateLike, end: DateLike) =>
  toDate(end).getTime() - toDate(start).getTime() >= TIME.DAY_MS;

/** "06/10", or "06/10~06/12". */
export const getDayRange = (start: DateLike, end: DateLike) =>
  (isMultiDay(start, end) ? [start, end] : [start])
    .map((day) => dateFormat(day, 'MM/dd'))
    .join('~');

/** The marks of the calendar, as its legend names them. */
export const leaveFlagColor = {
  unconfirmed: { color: '#FF7171', name: i18nKeys.LEAVE_UNCONFIRMED_TIP_CALENDAR },
  confirmed: { color: '#11E81D', name: i18nKeys.LEAVE_CONFIRMED_TIP_CALENDAR },
} as const;

const busTags = new Map<number, string>([
  [BusTag.Go, i18nKeys.BUS_LIST_TAB_GO_SCHOOL],
  [BusTag.Leave, i18nKeys.BUS_LIST_TAB_GO_HOME],
]);

/** The text key of a direction. */
export const getBusTag = (tag: number) => busTags.get(tag);

const historyActions = new Map<number, string>([
  [LeaveAction.Submit, i18nKeys.LEAVE_HISTORY_SUBMIT],
  [LeaveAction.Agree, i18nKeys.LEAVE_HISTORY_APPLY],
  [LeaveAction.Update, i18nKeys.LEAVE_HISTORY_EDIT],
  [LeaveAction.Agent, i18nKeys.LEAVE_HISTORY_AGENT_SUBMIT],
  [LeaveAction.CreatedTask, i18nKeys.LEAVE_HISTORY_TO_TASK],
]);

/** The text key of what follows the name of whoever acted. */
export const getHistoryAction = (action: number) => historyActions.get(action);
