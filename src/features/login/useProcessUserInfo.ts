import { useLeaveScreen } from '@/core/navigation';
import type { UserProfile } from '@/core/session';
import { authSlice, useDispatch } from '@/core/store';
import { toAuthUser } from '@/features/account';

/** Continues the sign-in with an account that is known by now. */
export function useProcessUserInfo() {
  const dispatch = useDispatch();
  const { replaceAll } = useLeaveScreen();
  return (user: UserProfile) => {
    dispatch(authSlice.actions.setUser(toAuthUser(user)));
    // Alone: the browser's back button must not lead from Home to the sign-in.
    if (user.institutions?.length) replaceAll('welcome', { user });
    else replaceAll('noRelevantInstitutions');
  };
}
