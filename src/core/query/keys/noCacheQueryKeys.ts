import { asItIs, buildModuleCacheKey } from './buildModuleCacheKey';

interface HealthRecordFilter {
  date: unknown;
  classIdList: number[];
  clubIdList: number[];
  hasSymptom?: boolean;
  maxTemperature?: number;
  minTemperature?: number;
  noHealthRecord?: boolean;
  showWithdrawKid?: boolean;
  onlySwim?: boolean;
  onlyNoSwim?: boolean;
}

/** Data that every visit reads anew, with `useQuery`. */
export const noCacheQueryKeys = buildModuleCacheKey({
  teacher: {
    option: (teacherId: number | undefined, optionKey: string) => [teacherId, optionKey],
    functionality: null,
  },
  institution: { setting: asItIs<[unknown]>, storage: null },
  user: {
    sm: {
      smList: asItIs<[kind: unknown, pageSize: number, teacherId?: number, institutionId?: number]>,
    },
    relevantInstitution: { list: asItIs<[unknown, unknown]> },
    muteNotification: { list: null },
    help: { qaList: null, setting: asItIs<[unknown]> },
  },
  apply: {
    recordList: asItIs<[unknown]>,
    snapList: asItIs<[unknown]>,
    recordDetail: asItIs<[unknown]>,
    snap: asItIs<[snapId: number]>,
    monthlySnap: asItIs<[monthlySnapId: number]>,
    record: asItIs<[unknown, unknown]>,
  },
  comment: {
    detail: asItIs<[commentId: number]>,
    list: asItIs<[unknown, unknown, unknown]>,
  },
  bus: { byBusKidList: asItIs<[unknown]>, toukouennList: asItIs<[unknown]> },
  notice: {
    detail: asItIs<[noticeId: number]>,
    receiveList: asItIs<[noticeId: number]>,
    list: asItIs<[filter: object]>,
    searchList: asItIs<[keyword: string, status: unknown]>,
    overdueNoticeIdList: null,
  },
  health: {
    option: { list: null },
    record: {
      list: (filter: HealthRecordFilter) => [
        filter.date,
        filter.classIdList,
        filter.clubIdList,
        filter.hasSymptom,
        filter.maxTemperature,
        filter.minTemperature,
        filter.noHealthRecord,
        filter.showWithdrawKid,
        filter.onlySwim,
        filter.onlyNoSwim,
      ],
    },
  },
  moment: {
    sendedListWithReceiverInfo: asItIs<[unknown, unknown]>,
    draftList: asItIs<[unknown, unknown]>,
    detail: asItIs<[momentId: string]>,
  },
  album: { images: asItIs<[filter: unknown]>, videos: null },
  punch: {
    publicKids: asItIs<[unknown]>,
    punchRecord: asItIs<[unknown]>,
    relatedKids: asItIs<[kidId: number]>,
    punchOption: null,
  },
  attendance: { list: asItIs<[unknown]> },
  record: {
    classRecordSetting: null,
    list: asItIs<[unknown]>,
    detail: asItIs<[recordId: number]>,
    delete: asItIs<[unknown]>,
    basicInfoRecord: asItIs<[unknown]>,
    leave2Attendance: asItIs<[classId: number, day: string]>,
  },
  daycare: {
    list: asItIs<[condition: object]>,
    summary: (parts: readonly unknown[]) => parts,
    kidStageList: asItIs<[kidId: number]>,
    /** Each opening of the editor has a record of its own: none may show that of a former one. */
    updateStage: asItIs<[kidId: number, opening: string]>,
    inputHistoryList: asItIs<[unknown]>,
    teacherTemplateList: asItIs<[unknown]>,
    institutionTemplateList: asItIs<[unknown]>,
    teacherChopList: null,
    principalList: asItIs<[unknown]>,
    kidTeacherList: asItIs<[kidId: number, year: number]>,
  },
  task: {
    list: asItIs<[filter: object, unknown]>,
    getTask: asItIs<[taskId: string]>,
    getActivity: asItIs<[unknown]>,
  },
  kids: {
    getKidList: asItIs<[classIds: number[], clubIds: number[], unknown, unknown]>,
    getGrade: asItIs<[unknown]>,
    getCourseType: asItIs<[unknown]>,
    getKidAmount: asItIs<[classIds: number[], clubIds: number[], unknown]>,
    getKidById: asItIs<[kidId: number, year: number]>,
    getKidContactsByKidId: asItIs<[kidId: number, year: number]>,
    getContactsByKidIds: asItIs<[kidIds: number[]]>,
    getLightKidById: asItIs<[kidId: number]>,
    getUnProcessLeaveCount: asItIs<[kidId: number]>,
    getUnProcessCommentCount: asItIs<[kidId: number]>,
    getCustomize: asItIs<[institutionId: number]>,
    getLeaveContactList: asItIs<[kidId: number]>,
    getCommentContactList: asItIs<[kidId: number]>,
  },
  calendar: { eventDetail: asItIs<[eventId: string]> },
  userProfile: asItIs<[withInstitutions: boolean]>,
  leave: {
    leaveListNotPaging: asItIs<[kidIds: number[], date: unknown, leaveStatus: unknown]>,
    getDetail: asItIs<[leaveId: number]>,
    getkidBuses: asItIs<[kidId: number, year?: number]>,
    ztLeaveFlag: asItIs<[day: string, kidIds: number[]]>,
  },
  qkFileBox: {
    qkFileList: asItIs<[directoryIds: number[], orderKey: string, keyword: string]>,
    qkFile: asItIs<[fileId: number]>,
    getQkCategoryList: null,
  },
  teacherPunch: {
    getTeacherMonthlyPunchList: asItIs<[unknown]>,
    getOneDayTeacherPunch: asItIs<[unknown]>,
    getRegisteredFaceList: asItIs<[teacherId: number]>,
  },
  teacherPunchManage: { getTeacherDailyPunchList: asItIs<[day: { date: unknown }]> },
  teacherApplyManage: {
    getTeacherApplyList: asItIs<[unknown]>,
    getTeacherApplyItem: asItIs<[unknown]>,
    getAdmitHistory: asItIs<[unknown]>,
  },
  teacherAttendance: {
    getTeacherShiftDailyComments: asItIs<[startDate: unknown, endDate: unknown]>,
    getTeacherAttendance: asItIs<[unknown]>,
    getTeacherApplyDetail: asItIs<[unknown]>,
    getRemainHoliday: asItIs<[unknown]>,
  },
  teacherShiftPreference: {
    getTeacherPreferenceList: asItIs<[year: number, month: number]>,
    getTeacherPreferenceOptionList: null,
  },
  contactBook: {
    getContactBookParentList: asItIs<[unknown]>,
    getContactBookTeacherList: asItIs<[unknown]>,
    getContactBookDetail: asItIs<[unknown, unknown]>,
  },
});
