import { useUnAuthNavigation } from '@/core/navigation';
import { logout } from '@/core/session';

/** Opens the sign-in screen alone: the screens below belong to an account that has left. */
export function useResetToLogin() {
  const navigation = useUnAuthNavigation();
  return () => navigation.reset({ index: 0, routes: [{ name: 'login' }] });
}

/** Signs out and returns to the sign-in screen. */
export function useGoLogin() {
  const resetToLogin = useResetToLogin();
  return () => {
    logout();
    resetToLogin();
  };
}
