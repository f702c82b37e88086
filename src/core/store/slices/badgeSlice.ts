import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

interface HomeBadge {
  leave: number;
  comment: number;
  teacherApplyManage: number;
}

/** What waits for the teacher, by tab. */
export interface BadgeState {
  home: HomeBadge;
  calendar: number;
  chat: number;
  task: number;
  user: number;
}

const initialState: BadgeState = {
  home: { leave: 0, comment: 0, teacherApplyManage: 0 },
  calendar: 0,
  chat: 0,
  task: 0,
  user: 0,
};

export const badgeSlice = createSlice({
  name: 'badge',
  initialState,
  reducers: {
    setUser(state, { payload }: PayloadAction<number>) {
      state.user = payload;
    },
    setTask(state, { payload }: PayloadAction<number>) {
      state.task = payload;
    },
    setChat(state, { payload }: PayloadAction<number>) {
      state.chat = payload;
    },
    // Equal numbers change nothing, so that the state keeps its identity.
    setHome(state, { payload }: PayloadAction<Partial<HomeBadge>>) {
      Object.assign(state.home, payload);
    },
    setTeacherApplyManage(state, { payload }: PayloadAction<number>) {
      state.home.teacherApplyManage = payload;
    },
  },
});
