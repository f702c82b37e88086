import type {
  ContactBookItemTarget,
  ContactBookRecordParentStatus,
  ContactBookRecordTeacherStatus,
} from '@/common/constant/contactBook';
import { Functionality } from '@/common/constant/functionality';
import { type DateLike, getDateStr, mergeDateAndTime, timeToDate, toLocal } from '@/common/dates';
import { unlessGone } from '@/core/http';
import { noCacheQueryKeys, queryKeys, useQuery, useQueryWithCache } from '@/core/query';
import {
  defaultContactBookDisplaySetting,
  TeacherOption,
  useFuncPermission,
  useTeacherOptionQuery,
} from '@/core/teacher';
import {
  getContactBookDetail,
  getContactBookGradeItemList,
  getContactBookGradeSetting,
  getContactBookItems,
  getContactBookParentList,
  getContactBookTeacherList,
} from './api';
import { isOfSide, selectGradeItems } from './rules/items';
import type {
  ContactBookGradeItem,
  ContactBookGradeSetting,
  ContactBookItem,
  ContactBookListQuery,
  ContactBookStatus,
} from './types';

const keys = noCacheQueryKeys.contactBook;
const cachedKeys = queryKeys.contactBook;

const useContactBookItemsQuery = <Selected = ContactBookItem[]>(
  select?: (items: ContactBookItem[]) => Selected,
) => useQueryWithCache(cachedKeys.getContactBookItems.toKey(), getContactBookItems, { select });

const useContactBookGradeItemIdsQuery = <Selected = ContactBookGradeItem[]>(
  select?: (gradeItems: ContactBookGradeItem[]) => Selected,
) =>
  useQueryWithCache(cachedKeys.getContactBookGradeItemList.toKey(), getContactBookGradeItemList, {
    select,
  });

export const useContactBookGradeSettingQuery = <Selected = ContactBookGradeSetting[]>(
  select?: (settings: ContactBookGradeSetting[]) => Selected,
) =>
  useQueryWithCache(cachedKeys.getContactBookGradeSetting.toKey(), getContactBookGradeSetting, {
    select,
  });

const noItems: ContactBookItem[] = [];

/** What the institution wants noted on one side of the contact book. */
export function useContactBookSetting(
  target: typeof ContactBookItemTarget.Parent | typeof ContactBookItemTarget.Teacher,
) {
  const items = useContactBookItemsQuery((all) => all.filter(isOfSide(target)));
  const gradeItems = useContactBookGradeItemIdsQuery((all) => all.filter(isOfSide(target)));
  return {
    isLoading: items.isLoading || gradeItems.isLoading,
    /** Why the items are not known, or not those of each grade. */
    error: items.data ? null : items.error,
    gradeError: items.data && gradeItems.data ? null : (items.error ?? gradeItems.error),
    refetch() {
      if (!items.data) void items.refetch();
      if (!gradeItems.data) void gradeItems.refetch();
    },
    /** Also those that are no longer offered. */
    items: items.data ?? noItems,
    getItemsByGradeId: (gradeId: number) => selectGradeItems(items.data, gradeItems.data, gradeId),
  };
}

const buildListQuery = <Status extends ContactBookStatus>(
  date: DateLike,
  classIds: number[],
  status: Status,
): ContactBookListQuery<Status> => ({
  day: getDateStr(date),
  classIds,
  // "All" is 0, and no status.
  ...(status !== 0 && { status }),
});

export function useContactBookParentRecordList(
  date: DateLike,
  classIds: number[],
  status: ContactBookRecordParentStatus,
) {
  const query = buildListQuery(date, classIds, status);
  return useQuery(
    keys.getContactBookParentList.toKeyWithArgs(query),
    () => getContactBookParentList(query),
    { enabled: classIds.length > 0 },
  );
}

export function useContactBookTeacherRecordList(
  date: DateLike,
  classIds: number[],
  status: ContactBookRecordTeacherStatus,
) {
  const query = buildListQuery(date, classIds, status);
  return useQuery(
    keys.getContactBookTeacherList.toKeyWithArgs(query),
    () => getContactBookTeacherList(query),
    { enabled: classIds.length > 0 },
  );
}

/** What both sides wrote about a kid on a day ("yyyy-MM-dd"). */
export const useContactBookDay = (kidId: number, day: string) =>
  useQuery(keys.getContactBookDetail.toKeyWithArgs(kidId, day), () =>
    unlessGone(getContactBookDetail(kidId, day)),
  );

export const useContactBookDisplaySetting = () =>
  useTeacherOptionQuery(
    TeacherOption.CONTACT_BOOK_DISPLAY_SETTING,
    defaultContactBookDisplaySetting,
  );

/** Whether new records of a grade publish themselves, and when on the day. */
export function useScheduleDefault(gradeId: number, day: DateLike) {
  const { data: setting } = useContactBookGradeSettingQuery((settings) =>
    settings.find((it) => it.gradeId === gradeId),
  );
  return {
    isSchedulePublic: setting?.allowSchedulePublic ?? false,
    schedulePublicTime: mergeDateAndTime(
      toLocal(day),
      timeToDate(setting?.schedulePublicTime ?? '00:00'),
      'm',
    ),
  };
}

/** What the teacher may do with the contact book, besides reading it. */
export function useContactBookPermission() {
  const [hasEditPermission] = useFuncPermission([Functionality['連絡帳_編集']]);
  return { hasEditPermission };
}
