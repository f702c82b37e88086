import { asItIs, buildModuleCacheKey } from './buildModuleCacheKey';

/** Data that change rarely, read with `useQueryWithCache`. */
export const queryKeys = buildModuleCacheKey({
  gradesAndCourseTypes: (ignoreTeacherPermission = false, includeClassType0 = false) => [
    ignoreTeacherPermission,
    includeClassType0,
  ],
  bus: {
    list: null,
    listWithStationList: null,
    locationSetting: null,
    localizableBusList: null,
    localizableStationList: (busId = 0, day = '') => [busId, day],
  },
  applyCategory: null,
  holiday: null,
  allKids: (classIds: number[], clubIds: number[]) => [classIds, clubIds],
  context: null,
  classRecordStaticOption: null,
  daycare: {
    settingPassword: null,
    settingStage: asItIs<[unknown]>,
    kidInfo: (kidId: number, year: number) => [kidId, year],
    kidClassInfo: asItIs<[unknown, unknown]>,
    lightKidInfo: asItIs<[unknown]>,
    kidClassAndClub: asItIs<[unknown]>,
  },
  institution: { teacherList: null, teacherTeamList: null },
  home: { getTsAnnouncement: null },
  unhandleDataCount: {
    home: (sortedKidIds: number[], isLoadAllComment: boolean) => [sortedKidIds, isLoadAllComment],
    teacherWorks: null,
    task: null,
    user: (role: 'teacher' | 'admin', teacherId: number, institutionId: number) => [
      role,
      teacherId,
      institutionId,
    ],
  },
  institutionFunc: asItIs<[institutionId?: number]>,
  calendar: { eventList: asItIs<[unknown]> },
  qkCloud: { tags: null },
  qkFileBox: { qkDirectoryList: null },
  notice: { labels: null, tpls: asItIs<[unknown]> },
  teacherAttendance: {
    getTeacherWorksSetting: null,
    getTeacherApplySettingList: null,
    getTeacherShiftPatterns: asItIs<[boolean]>,
  },
  contactBook: {
    getContactBookItems: null,
    getContactBookGradeItemList: null,
    getContactBookGradeSetting: null,
  },
});

const left = new Set(['context', 'gradesAndCourseTypes', 'allKids', 'unhandleDataCount']);

/**
 * What a refresh of Home makes stale. A top-level name alone reaches the branches of that name in
 * both trees.
 */
export const needHomeInvalidateKeys: readonly (readonly string[])[] = [
  queryKeys.unhandleDataCount.task.toKey(),
  queryKeys.unhandleDataCount.user.toKey(),
  ...Object.keys(queryKeys)
    .filter((name) => !left.has(name))
    .map((name) => [name]),
];
