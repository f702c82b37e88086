import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export interface MenuVisibility {
  menuName: string;
  visible: boolean;
}

/** One teacher's order of the menus on Home. */
export interface MenuCenterEntry {
  teacherId: number;
  menuList: MenuVisibility[];
}

const initialState: MenuCenterEntry[] = [];

export const menuCenterSlice = createSlice({
  name: 'menuCenter',
  initialState,
  reducers: {
    save(state, { payload }: PayloadAction<MenuCenterEntry>) {
      const entry = state.find(({ teacherId }) => teacherId === payload.teacherId);
      if (entry) entry.menuList = payload.menuList;
      else state.push(payload);
    },
    reset(state, { payload }: PayloadAction<Pick<MenuCenterEntry, 'teacherId'>>) {
      const index = state.findIndex(({ teacherId }) => teacherId === payload.teacherId);
      if (index >= 0) state.splice(index, 1);
    },
  },
});
