export type { AuthState, AuthUser, ProfileInstitution, UserProfile } from '@/core/store';
export { isAuthCompleted, useAuthCompleted } from './isAuthCompleted';
export { logout } from './logout';
