import { noCacheQueryKeys, useQueryClient } from '@/core/query';
import { authSlice, store } from '@/core/store';

/** Notes a picture that the service has taken; an empty address stands for the default one. */
export function useSetAvatar() {
  const queryClient = useQueryClient();
  return (profileImageURL: string) => {
    const { user } = store.getState().auth;
    if (user) store.dispatch(authSlice.actions.setUser({ ...user, profileImageURL }));
    void queryClient.invalidateQueries({ queryKey: noCacheQueryKeys.userProfile.toKey() });
  };
}

export function getUserId(): number {
  const { user } = store.getState().auth;
  if (!user) throw new Error('Nobody is signed in.');
  return user.id;
}
