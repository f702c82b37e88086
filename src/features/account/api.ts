import { serverConfig } from '@/core/config';
import { type ApiEnvelope, buildUri, combineUri, demand, encode, FetchClient } from '@/core/http';
import type { UserProfile } from '@/core/session';

const { authHost, clientId, clientSecret } = serverConfig;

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
  const uri = buildUri('teachingV2', 'profile/zt/user');
  const { data } = await FetchClient.get<ApiEnvelope<UserProfile>>(uri, {
    params: { withInstitutions },
  });
  const profile = data.data;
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

interface NewUser extends Credentials {
  passwordConfirm: string;
  /** The terms are accepted. */
  allow: true;
  region: 'ja-jp';
}

export async function signUp(user: NewUser) {
  return (await FetchClient.post(combineUri(authHost, 'signupemail'), { user })).data;
}

export async function sendActiveEmail(email: string) {
  return (await FetchClient.post(combineUri(authHost, 'sendactiveemail'), { email })).data;
}

export async function forgotPassword(email: string) {
  return (await FetchClient.post(combineUri(authHost, 'forgot'), { email })).data;
}

/** Whether the password is the account's. */
export async function checkIsUser(user: { name: string; password: string }) {
  const uri = buildUri('teaching', 'punchmanage', 'checkisuser');
  return (await FetchClient.post<ApiEnvelope<boolean>>(uri, user)).data.data;
}

export const changeAvatar = (avatar: { userId: number; userAvatar: string | null }) =>
  FetchClient.post(buildUri('account', 'users', 'userAvatar'), avatar);

export const resetAvatar = (userId: number) => changeAvatar({ userId, userAvatar: null });

export const changeDisplayName = (newDisplayName: string) =>
  FetchClient.post(buildUri('account', 'users/changeDisplayName'), { newDisplayName });

export const changeEmail = (user: Credentials & { newEmail: string }) =>
  FetchClient.post(buildUri('account', 'users/changeUserEmail'), { user });

interface NewPassword {
  currentPassword: string;
  newPassword: string;
  verifyPassword: string;
}

export const changePassword = (passwords: NewPassword) =>
  FetchClient.post(buildUri('account', 'users/password'), passwords);

/** The account has signed in for the first time. */
export async function updateLoginStatus() {
  return (await FetchClient.post(buildUri('account', 'users/updateLoginStatus'))).data;
}

export interface DeleteUserRequest {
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
  await FetchClient.post(buildUri('accountV2', 'user/delete-user'), request);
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
  const uri = buildUri('gateway', 'zt/x-zr-context');
  const { data } = await FetchClient.post<ApiEnvelope<string>>(uri, request);
  demand(typeof data.data === 'string' && data.data !== '');
  return data.data;
}
