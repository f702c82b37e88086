import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** What several teachers have set on one device: an entry for each. */
interface TeacherEntry {
  teacherId: number;
}

function saveEntry<Entry extends TeacherEntry>(entries: Entry[], saved: Entry) {
  const entry = entries.find(({ teacherId }) => teacherId === saved.teacherId);
  if (entry) Object.assign(entry, saved);
  else entries.push(saved);
}

export interface MenuVisibility {
  menuName: string;
  visible: boolean;
}

/** The order of the menus on Home. */
interface MenuCenterEntry extends TeacherEntry {
  menuList: MenuVisibility[];
}

const initialMenus: MenuCenterEntry[] = [];

export const menuCenterSlice = createSlice({
  name: 'menuCenter',
  initialState: initialMenus,
  reducers: {
    save(state, { payload }: PayloadAction<MenuCenterEntry>) {
      saveEntry(state, payload);
    },
    reset: (state, { payload }: PayloadAction<TeacherEntry>) =>
      state.filter(({ teacherId }) => teacherId !== payload.teacherId),
  },
});

/** By what the file box is sorted. */
interface QkFileBoxOrderEntry extends TeacherEntry {
  orderKey: string;
}

const initialOrders: QkFileBoxOrderEntry[] = [];

export const qkFileBoxSlice = createSlice({
  name: 'qkFileBox',
  initialState: initialOrders,
  reducers: {
    saveOrderKey(state, { payload }: PayloadAction<QkFileBoxOrderEntry>) {
      saveEntry(state, payload);
    },
  },
});
