import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export interface ChatPartner {
  userID?: string;
  groupID?: string;
}

interface ChatState {
  /** The conversation that the chat page shows. */
  currentChatWith: ChatPartner | null;
  /** A conversation that the chat page is to open as soon as it is ready. */
  switchChatWith: ChatPartner | null;
  isAtChatPage: boolean;
  isChatWebViewReady: boolean;
}

const initialState: ChatState = {
  currentChatWith: null,
  switchChatWith: null,
  isAtChatPage: false,
  isChatWebViewReady: false,
};

export const chatSlice = createSlice({
  name: 'chat',
  initialState,
  reducers: {
    setCurrentChatWith(state, { payload }: PayloadAction<ChatPartner | null>) {
      state.currentChatWith = payload;
    },
    setSwitchChatWith(state, { payload }: PayloadAction<ChatPartner | null>) {
      state.switchChatWith = payload;
    },
    setIsAtChatPage(state, { payload }: PayloadAction<boolean>) {
      state.isAtChatPage = payload;
    },
    setIsChatWebViewReady(state, { payload }: PayloadAction<boolean>) {
      state.isChatWebViewReady = payload;
    },
  },
});
