import { serverConfig } from '@/core/config';
import {
  type ApiEnvelope,
  combineUri,
  demand,
  encode,
  FetchClient,
  isRefusal,
  Refusal,
  service,
} from '@/core/http';
import type { UserProfile } from '@/core/session';

const { authHost, clientId, clientSecret } = serverConfig;

const account = service('account');
const accountV2 = service('accountV2');
const gateway = service('gateway');
const teaching = service('teaching');
const teachingV2 = service('teachingV2');

/**
 * For what must not be sent again when the answer is late: it would be refused, or done, a second time.
 */
const once = { once: true };

interface TokenAnswer {
  access_token: string;
}

interface Credentials {
  email: string;
  password: string;
}

/** The app proves itself here, whether or not somebody is signed in. */
export async function login({ email, password }: Credentials) {
  const { data } = await FetchClient.post<TokenAnswer>(
    combineUri(authHost, 'token'),
    { username: email, password, grant_type: 'password', scope: 'offline_access' },
    { headers: { Authorization: `Basic ${encode(`${clientId}:${clientSecret}`)}` } },
  );
  demand(typeof data.access_token === 'string' && data.access_token !== '');
  return data;
}

export async function getUserProfile(withInstitutions: boolean): Promise<UserProfile> {
  const params = { withInstitutions };
  const profile = await teachingV2.get<UserProfile>('profile/zt/user', { params });
  demand(typeof profile.id === 'number');
  if (!profile.institutions) return profile;
  const institutions = profile.institutions.map((institution) => ({
    ...institution,
    code: institution.code || 0,
  }));
  return { ...profile, institutions };
}

/** Whether the address is registered already. */
export async function checkEmail(email: string) {
  const { data } = await FetchClient.get<boolean>(combineUri(authHost, 'checkemail'), {
    params: { email },
  });
  return data;
}

async function askForMail(path: string, body: object) {
  const { data } = await FetchClient.post<Partial<ApiEnvelope> | null>(
    combineUri(authHost, path),
    body,
    { headers: { ignoreRetry: true } },
  );
  if (isRefusal(data)) throw new Refusal(data ?? {});
}

interface NewUser extends Credentials {
  passwordConfirm: string;
  /** The terms are accepted. */
  allow: true;
  region: 'ja-jp';
}

export const signUp = (user: NewUser) => askForMail('signupemail', { user });

export const sendActiveEmail = (email: string) => askForMail('sendactiveemail', { email });

export const forgotPassword = (email: string) => askForMail('forgot', { email });

/** Whether the password is the account's. */
export const checkIsUser = (user: { name: string; password: string }) =>
  teaching.search<boolean>('punchmanage/checkisuser', user);

export const changeAvatar = (avatar: { userId: number; userAvatar: string | null }) =>
  account.post('users/userAvatar', avatar);

export const resetAvatar = (userId: number) => changeAvatar({ userId, userAvatar: null });

export const changeDisplayName = (newDisplayName: string) =>
  account.post('users/changeDisplayName', { newDisplayName });

export const changeEmail = (user: Credentials & { newEmail: string }) =>
  account.post('users/changeUserEmail', { user }, once);

interface NewPassword {
  currentPassword: string;
  newPassword: string;
  verifyPassword: string;
}

export const changePassword = (passwords: NewPassword) =>
  account.post('users/password', passwords, once);

/** The account has signed in for the first time. */
export const updateLoginStatus = () => account.post('users/updateLoginStatus');

interface DeleteUserRequest {
  institutionId?: number;
  email: string;
  ClientType: string;
  /** 1 on iOS, 0 elsewhere. */
  deviceType: number;
  /** JSON of the app's version and an empty device record. */
  information: string;
  extra: string;
}

export async function deleteUser(request: DeleteUserRequest) {
  await accountV2.post('user/delete-user', request);
  return true;
}

interface ContextRequest {
  userId: number;
  institutionId: number;
  type: unknown;
  branches: unknown[];
  year: number;
  teacherId: number;
  teacherType: number;
  teacherEmail: string;
  clientType: 'zt';
}

/** The text that names account, institution and role to the service in every later request. */
export async function getXZrContextString(request: ContextRequest) {
  const context = await gateway.search<string>('zt/x-zr-context', request);
  demand(typeof context === 'string' && context !== '');
  return context;
}
