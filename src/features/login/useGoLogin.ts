import { useLeaveScreen } from '@/core/navigation';
import { logout } from '@/core/session';

/** Opens the sign-in screen alone: the screens below belong to an account that has left. */
export function useResetToLogin() {
  const { replaceAll } = useLeaveScreen();
  return () => replaceAll('login');
}

/** Signs out and returns to the sign-in screen. */
export function useGoLogin() {
  const resetToLogin = useResetToLogin();
  return () => {
    logout();
    resetToLogin();
  };
}
