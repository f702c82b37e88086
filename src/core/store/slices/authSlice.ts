import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** One institution of the account, as the service lists it. */
export interface ProfileInstitution {
  id: number;
  code: number;
  shortName: string;
  logo?: string;
  /** Passed on to the request of the context string as they came. */
  type: unknown;
  branch: unknown;
  /** The calendar year in which the current work year begins. */
  workYear: number;
  teacherId: number;
  /** 1 for an administrator. */
  teacherType: number;
}

/** The account as its profile describes it. */
export interface UserProfile {
  id: number;
  email: string;
  displayName: string;
  profileImageURL?: string;
  /** 1 together with `firstLogin` 1: the account should change its password. */
  registryMode: number;
  firstLogin: number;
  /** Only when the request asked for them. */
  institutions?: ProfileInstitution[];
}

/** The account as the session keeps it. */
export type AuthUser = Pick<UserProfile, 'id' | 'email' | 'displayName' | 'profileImageURL'>;

export interface AuthState {
  token: string;
  user: AuthUser | null;
  institution: ProfileInstitution | null;
  /** Names account, institution and role to the service in every request. */
  xZrContext: string | null;
}

const initialState: AuthState = { token: '', user: null, institution: null, xZrContext: null };

export const authSlice = createSlice({
  name: 'auth',
  initialState,
  reducers: {
    setToken(state, { payload }: PayloadAction<string>) {
      state.token = payload;
    },
    setUser(state, { payload }: PayloadAction<AuthUser>) {
      state.user = payload;
    },
    setInstitution(state, { payload }: PayloadAction<ProfileInstitution>) {
      state.institution = payload;
    },
    setXZrContext(state, { payload }: PayloadAction<string>) {
      state.xZrContext = payload;
    },
    clear: () => initialState,
  },
});
