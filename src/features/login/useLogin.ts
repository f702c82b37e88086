import { initUserIdForFirebaseCrashlytics } from '@/core/crashReports';
import { authSlice, useDispatch } from '@/core/store';
import { getUserProfile, login } from '@/features/account';

interface Credentials {
  email: string;
  password: string;
}

/** Gives the sign-in itself, which answers with the account and its institutions. */
export function useLogin() {
  const dispatch = useDispatch();
  return async ({ email, password }: Credentials) => {
    const { access_token } = await login({ email, password });
    dispatch(authSlice.actions.setToken(access_token));
    const profile = await getUserProfile(true);
    initUserIdForFirebaseCrashlytics(profile.id);
    return profile;
  };
}
