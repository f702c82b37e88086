import { type AuthState, useSelector } from '@/core/store';

/** Whether account, institution and context are all known, so that the signed-in screens can work. */
export const isAuthCompleted = ({ token, user, institution, xZrContext }: AuthState): boolean =>
  Boolean(token && user && institution && xZrContext);

export const useAuthCompleted = () => useSelector(({ auth }) => isAuthCompleted(auth));
