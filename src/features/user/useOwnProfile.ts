import { useSelector } from '@/core/store';
import { useUserProfileQuery } from '@/features/account';

/** The account as the service knows it; until it has answered, as the session does. */
export function useOwnProfile() {
  const user = useSelector(({ auth }) => auth.user);
  const { data, refetch } = useUserProfileQuery(false);
  return { profile: data ?? user, refetch };
}
