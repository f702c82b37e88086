import { store } from '@/core/store';
import { LoginRoutes } from '@/features/login/routes';
import { ScreenStack } from './ScreenStack';

/** With a token the account is known, and only the institution is still to be chosen. */
const getFirstRoute = () => (store.getState().auth.token ? 'welcome' : 'login');

export const UnAuthenticated = () => (
  <ScreenStack routes={LoginRoutes} getFirstRoute={getFirstRoute} />
);
