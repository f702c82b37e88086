import { isSame } from '@/common/isSame';
import { noCacheQueryKeys, type QueryOptions, useQuery } from '@/core/query';
import type { AuthUser, UserProfile } from '@/core/session';
import { authSlice, store, useSelector } from '@/core/store';
import { getUserProfile } from './api';

export const useUserEmail = () => useSelector(({ auth }) => auth.user?.email ?? '');

export const toAuthUser = ({ id, email, displayName, profileImageURL }: UserProfile): AuthUser => ({
  id,
  email,
  displayName,
  profileImageURL,
});

/** Storing an institution resets the screens' own states: only done when there is news. */
function updateSession(profile: UserProfile) {
  const { user, institution } = store.getState().auth;
  const { setInstitution, setUser } = authSlice.actions;
  const newUser = toAuthUser(profile);
  if (!isSame(newUser, user)) store.dispatch(setUser(newUser));

  const current = profile.institutions?.find(({ id }) => id === institution?.id);
  if (current && !isSame(current, institution)) store.dispatch(setInstitution(current));
}

/** The account as the service knows it; the session follows what each reading brings. */
export function useUserProfileQuery(
  withInstitutions: boolean,
  options: Omit<QueryOptions<UserProfile>, 'select'> = {},
) {
  return useQuery<UserProfile>(
    noCacheQueryKeys.userProfile.toKeyWithArgs(withInstitutions),
    () => getUserProfile(withInstitutions),
    {
      ...options,
      onSuccess(profile) {
        options.onSuccess?.(profile);
        if (profile) updateSession(profile);
      },
    },
  );
}
