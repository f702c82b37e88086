export type { AuthState, AuthUser, ProfileInstitution, UserProfile } from '@/core/store';
export { getCookieDomain, getCookieKey, SharedCookieKey } from './chatCookies';
export { isAuthCompleted, useAuthCompleted } from './isAuthCompleted';
export { logout } from './logout';
