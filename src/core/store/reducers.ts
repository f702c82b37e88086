import * as slices from './slices';

/** Store key to reducer. The keys are those of the stored snapshot. */
export const reducers = {
  auth: slices.authSlice.reducer,
  email: slices.emailSlice.reducer,
  lang: slices.langSlice.reducer,
  badge: slices.badgeSlice.reducer,
  noRetry: slices.noRetrySlice.reducer,
  classes: slices.classesSlice.reducer,
  bus: slices.busSlice.reducer,
  applyCategory: slices.applyCategorySlice.reducer,
  voice: slices.voiceSlice.reducer,
  introGuide: slices.introGuideSlice.reducer,
  punchSetting: slices.punchSettingSlice.reducer,
  teacherPunchSetting: slices.teacherPunchSettingSlice.reducer,
  biometricsLogin: slices.biometricsLoginSlice.reducer,
  gotoToday: slices.gotoTodaySlice.reducer,
  daycarePwd: slices.daycarePwdSlice.reducer,
  fcmToken: slices.fcmTokenSlice.reducer,
  dailytasks: slices.dailyTasksSlice.reducer,
  isFirstAppStart: slices.isFirstAppStartSlice.reducer,
  busLocation: slices.busLocationSlice.reducer,
  menuCenter: slices.menuCenterSlice.reducer,
  qkFileBox: slices.qkFileBoxSlice.reducer,
  isGakuhi: slices.isGakuhiSlice.reducer,
  noticeTplSelect: slices.noticeTplSelectSlice.reducer,
  teacherAttendanceCapsule: slices.teacherAttendanceCapsuleSlice.reducer,
  teacherApplyManageCapsule: slices.teacherApplyManageCapsuleSlice.reducer,
  teacherAttendanceMonthDate: slices.teacherAttendanceMonthDateSlice.reducer,
  tsAnnouncement: slices.tsAnnouncementSlice.reducer,
  contactBook: slices.contactBookSlice.reducer,
  navReady: slices.navReadySlice.reducer,
  chat: slices.chatSlice.reducer,
};

export type StoreKey = keyof typeof reducers;
export type RootState = { [Key in StoreKey]: ReturnType<(typeof reducers)[Key]> };
