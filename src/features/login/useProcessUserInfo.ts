import { useUnAuthNavigation } from '@/core/navigation';
import type { UserProfile } from '@/core/session';
import { authSlice, useDispatch } from '@/core/store';
import { toAuthUser } from '@/features/account';

/** Continues the sign-in with an account that is known by now. */
export function useProcessUserInfo() {
  const dispatch = useDispatch();
  const navigation = useUnAuthNavigation();
  return (user: UserProfile) => {
    dispatch(authSlice.actions.setUser(toAuthUser(user)));
    const next = user.institutions?.length
      ? { name: 'welcome', params: { user } }
      : { name: 'noRelevantInstitutions' };
    // Alone: the browser's back button must not lead from Home to the sign-in.
    navigation.reset({ index: 0, routes: [next] });
  };
}
