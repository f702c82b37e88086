import { useUnAuthNavigation } from '@/core/navigation';
import type { UserProfile } from '@/core/session';
import { authSlice, useDispatch } from '@/core/store';
import { toAuthUser } from '@/features/account';

/** Continues the sign-in with an account that is known by now. */
export function useProcessUserInfo() {
  const dispatch = useDispatch();
  const navigation = useUnAuthNavigation();
  return (profile: UserProfile) => {
    dispatch(authSlice.actions.setUser(toAuthUser(profile)));
    if (profile.institutions?.length) navigation.navigate('welcome', { user: profile });
    else navigation.navigate('noRelevantInstitutions');
  };
}
