import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

const createValueSlice = <Value>(name: string, initialState: Value) =>
  createSlice({
    name,
    initialState,
    reducers: { set: (_, { payload }: PayloadAction<Value>) => payload },
  });

/** The last address that signed in by typing. */
export const emailSlice = createValueSlice('email', '');

/** The language code of the texts. */
export const langSlice = createValueSlice('lang', 'ja-jp');

/** The push token that was last reported; empty when none was. */
export const fcmTokenSlice = createValueSlice('fcmToken', '');

/** Whether the buttons of the operation guide show. */
export const introGuideSlice = createValueSlice('introGuideOption', true);

export const isGakuhiSlice = createValueSlice('isGakuhi', false);

export const isFirstAppStartSlice = createSlice({
  name: 'isFirstAppStart',
  initialState: true,
  reducers: { done: () => false },
});

/** Whether links can be opened already. */
export const navReadySlice = createSlice({
  name: 'navReady',
  initialState: false,
  reducers: { ready: () => true },
});

/** Until when (epoch milliseconds) no request that timed out is sent again; 0 for no such time. */
export const noRetrySlice = createSlice({
  name: 'noRetry',
  initialState: 0,
  reducers: {
    setRetry: (_, { payload }: PayloadAction<number>) => payload,
    clear: () => 0,
  },
});
