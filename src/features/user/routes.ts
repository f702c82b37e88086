import { lazyScreen } from '@/components/lazyScreen';
import type { RouteEntry } from '@/core/navigation';
import { ChangePassword, DeleteUser } from '@/features/login';

declare module '@/core/navigation' {
  interface Routes {
    user: undefined;
    nickName: undefined;
    relationships: undefined;
    muteNotification: undefined;
    sm: undefined;
    languageSetting: undefined;
    qa: undefined;
    fcmTest: undefined;
    setting: undefined;
    aboutUs: undefined;
    changeEmail: undefined;
    deleteUser: undefined;
    authChangePassword: undefined;
    /** Without the address it names none. */
    changeEmailSuccess: { newEmail: string } | undefined;
    license: undefined;
    licenseDetail: { index: number };
  }
}

/** Also the last of the bottom tabs. */
export const User = lazyScreen(() => import('./screens/User').then(({ User }) => User));

/** The "me" tab and the settings that it leads to. */
export const UserRoutes: RouteEntry[] = [
  { name: 'user', component: User },
  {
    name: 'nickName',
    component: lazyScreen(() => import('./screens/NickName').then(({ NickName }) => NickName)),
  },
  {
    name: 'relationships',
    component: lazyScreen(() =>
      import('./screens/Relationships').then(({ Relationships }) => Relationships),
    ),
  },
  {
    name: 'muteNotification',
    component: lazyScreen(() =>
      import('./screens/MuteNotification').then(({ MuteNotification }) => MuteNotification),
    ),
  },
  {
    name: 'sm',
    component: lazyScreen(() => import('./screens/SM').then(({ SM }) => SM)),
  },
  {
    name: 'languageSetting',
    component: lazyScreen(() =>
      import('./screens/LanguageSetting').then(({ LanguageSetting }) => LanguageSetting),
    ),
  },
  {
    name: 'qa',
    component: lazyScreen(() => import('./screens/Help').then(({ Help }) => Help)),
  },
  {
    name: 'fcmTest',
    component: lazyScreen(() => import('./screens/FcmTest').then(({ FcmTest }) => FcmTest)),
  },
  {
    name: 'setting',
    component: lazyScreen(() => import('./screens/Setting').then(({ Setting }) => Setting)),
  },
  {
    name: 'aboutUs',
    component: lazyScreen(() => import('./screens/AboutUs').then(({ AboutUs }) => AboutUs)),
  },
  {
    name: 'changeEmail',
    component: lazyScreen(() =>
      import('./screens/ChangeEmail').then(({ ChangeEmail }) => ChangeEmail),
    ),
  },
  { name: 'deleteUser', component: DeleteUser },
  { name: 'authChangePassword', component: ChangePassword },
  {
    name: 'changeEmailSuccess',
    component: lazyScreen(() =>
      import('./screens/ChangeEmailSuccess').then(({ ChangeEmailSuccess }) => ChangeEmailSuccess),
    ),
  },
  {
    name: 'license',
    component: lazyScreen(() => import('./licences/License').then(({ License }) => License)),
  },
  {
    name: 'licenseDetail',
    component: lazyScreen(() =>
      import('./licences/License').then(({ LicenseDetail }) => LicenseDetail),
    ),
  },
];
