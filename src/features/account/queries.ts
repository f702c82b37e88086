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

/** Compares what the members hold, since some are lists that each reply brings anew. */
function isSame<Value extends object>(a: Value, b: Value | null): boolean {
  if (!b) return false;
  const keys = Object.keys({ ...a, ...b }) as (keyof Value)[];
  return keys.every((key) => JSON.stringify(a[key]) === JSON.stringify(b[key]));
}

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
