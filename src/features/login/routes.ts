import { lazyScreen } from '@/components/lazyScreen';
import type { RouteEntry } from '@/core/navigation';
import type { UserProfile } from '@/core/session';
import { Backdrop } from './components/Backdrop';

declare module '@/core/navigation' {
  interface Routes {
    login: undefined;
    /** With the account that has just signed in, if any. */
    welcome: { user: UserProfile } | undefined;
    notAvailable: undefined;
    forgotPassword: undefined;
    resetSuccess: undefined;
    signUp: undefined;
    beforeActive: { email: string };
    active: { email: string };
    /** Offered at the first sign-in, which goes on with the profile when the user declines. */
    unAuthChangePassword: { firstLogin: boolean; userProfileFromLogin: UserProfile } | undefined;
    noRelevantInstitutions: undefined;
    /** Marked where no other navigator takes over after the sign-out. */
    unAuthDeleteUser: { forceLogin: boolean } | undefined;
  }
}

export const ChangePassword = lazyScreen(() =>
  import('./screens/ChangePassword').then(({ ChangePassword }) => ChangePassword),
);
export const DeleteUser = lazyScreen(() =>
  import('./screens/DeleteUser').then(({ DeleteUser }) => DeleteUser),
);

/** The screens of somebody who is not signed in, or has no institution yet. */
export const LoginRoutes: RouteEntry[] = [
  {
    name: 'login',
    component: lazyScreen(() => import('./screens/Login').then(({ Login }) => Login), Backdrop),
  },
  {
    name: 'welcome',
    component: lazyScreen(
      () => import('./screens/Welcome').then(({ Welcome }) => Welcome),
      Backdrop,
    ),
  },
  {
    name: 'notAvailable',
    component: lazyScreen(() =>
      import('./screens/NotAvailable').then(({ NotAvailable }) => NotAvailable),
    ),
  },
  {
    name: 'forgotPassword',
    component: lazyScreen(() =>
      import('./screens/ForgotPassword').then(({ ForgotPassword }) => ForgotPassword),
    ),
  },
  {
    name: 'resetSuccess',
    component: lazyScreen(() =>
      import('./screens/ResetSuccess').then(({ ResetSuccess }) => ResetSuccess),
    ),
  },
  {
    name: 'signUp',
    component: lazyScreen(() => import('./screens/SignUp').then(({ SignUp }) => SignUp)),
  },
  {
    name: 'beforeActive',
    component: lazyScreen(() =>
      import('./screens/BeforeActive').then(({ BeforeActive }) => BeforeActive),
    ),
  },
  {
    name: 'active',
    component: lazyScreen(() => import('./screens/Active').then(({ Active }) => Active)),
  },
  { name: 'unAuthChangePassword', component: ChangePassword },
  {
    name: 'noRelevantInstitutions',
    component: lazyScreen(() =>
      import('./screens/NoRelevantInstitutions').then(
        ({ NoRelevantInstitutions }) => NoRelevantInstitutions,
      ),
    ),
  },
  { name: 'unAuthDeleteUser', component: DeleteUser },
];
