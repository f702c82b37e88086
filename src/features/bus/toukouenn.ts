import { dateFormat, getWeek } from '@/common/dates';
import { useToday } from '@/core/hooks';
import { ByBusStatus, BusTag, LeaveContent } from '@/core/records/leave';
import { formatBracketText } from '@/core/texts';
import { i18nKeys, useTranslate } from '@/i18n';
import type { ToukouennItem } from './types';

const isGoing = (direction: BusTag) => direction === BusTag.Go;

/** The text key by which buttons, titles and the log name the recording of a trip. */
export const getToukouennTitle = (direction: BusTag | undefined) =>
  direction === BusTag.Go
    ? i18nKeys.BUS_TOUKOUENN_BTN_GO_SCHOOL
    : i18nKeys.BUS_TOUKOUENN_BTN_LEAVE_SCHOOL;

/** Whether the trip has been recorded. */
export const hasToukouenn = ({ toukouennRecord }: ToukouennItem, direction: BusTag) =>
  Boolean(
    isGoing(direction) ? toukouennRecord?.goSchoolStatus : toukouennRecord?.leaveSchoolStatus,
  );

/** When the kid came or went, as "HH:mm", if that is known. */
export function getPunchTime({ punchRecord }: ToukouennItem, direction: BusTag) {
  const time = isGoing(direction)
    ? punchRecord?.goSchoolPunchTime
    : punchRecord?.leaveSchoolPunchTime;
  return time ? time.slice(0, 5) : undefined;
}

/** A leave contact that covers the whole trip decides alone, else what it says about the bus. */
function isNotNeedBus({ needBus, leave }: ToukouennItem, direction: BusTag): boolean {
  if (!needBus) return true;
  if (!leave) return false;
  const { content, byBusDetail } = leave;
  if (content === LeaveContent.Leave_Option_Leave) return true;
  if (content === LeaveContent.Leave_Option_Delay && isGoing(direction)) return true;
  if (content === LeaveContent.Leave_Option_Leave_Early && !isGoing(direction)) return true;
  const ride = isGoing(direction) ? byBusDetail?.goSchool : byBusDetail?.leaveSchool;
  return ride === ByBusStatus.NotTake;
}

export const groupItems = (items: readonly ToukouennItem[], direction: BusTag) => ({
  needBusItems: items.filter((item) => !isNotNeedBus(item, direction)),
  notNeedBusItems: items.filter((item) => isNotNeedBus(item, direction)),
});

export interface ToukouennSection {
  title: string;
  data: ToukouennItem[];
}

/** First who is to ride, then the others; the day stands above all of them. */
export function useGroupToukouenn(
  items: readonly ToukouennItem[] | undefined,
  direction: BusTag | undefined,
): ToukouennSection[] {
  const translate = useTranslate();
  const today = useToday();
  if (!items || direction === undefined) return [];

  const day =
    dateFormat(today, 'MM/dd') + formatBracketText(translate(getWeek(today)?.nameAliasKey));
  const { needBusItems, notNeedBusItems } = groupItems(items, direction);
  const heading = translate(i18nKeys.BUS_TOUKOUENN_NO_BUS_HEADER);
  const sections = [
    { title: day, data: needBusItems },
    { title: needBusItems.length > 0 ? heading : day + heading, data: notNeedBusItems },
  ];
  return sections
    .filter(({ data }) => data.length > 0)
    .map(({ title, data }) => ({
      title: title + translate(i18nKeys.BUS_TOUKOUENN_COUNT, { count: data.length }),
      data,
    }));
}
