import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** The day ("yyyy-MM-dd") on which each task of once a day last ran on this device. */
interface DailyTasksState {
  reportFCMToken?: string;
  collectAppInfoFlag?: string;
  checkSystemMessageFlag?: string;
  checkSystemExpirationNoticeFlag?: string;
}

const noTasks: DailyTasksState = {};

export const dailyTasksSlice = createSlice({
  name: 'dailyTasks',
  initialState: noTasks,
  reducers: {
    setReportFCMToken(state, { payload }: PayloadAction<string>) {
      state.reportFCMToken = payload;
    },
    setCollectAppInfoFlag(state, { payload }: PayloadAction<string>) {
      state.collectAppInfoFlag = payload;
    },
    setCheckSystemMessageFlag(state, { payload }: PayloadAction<string>) {
      state.checkSystemMessageFlag = payload;
    },
    setCheckSystemExpirationNoticeFlag(state, { payload }: PayloadAction<string>) {
      state.checkSystemExpirationNoticeFlag = payload;
    },
  },
});

interface TsAnnouncementState {
  /** The day ("yyyy-MM-dd") on which the announcement stays away. */
  noMoreShowOfDay?: string;
}

const noAnnouncementDay: TsAnnouncementState = {};

export const tsAnnouncementSlice = createSlice({
  name: 'tsAnnouncement',
  initialState: noAnnouncementDay,
  reducers: {
    set(state, { payload }: PayloadAction<string>) {
      state.noMoreShowOfDay = payload;
    },
  },
});
