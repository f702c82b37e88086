export type { AuthState, AuthUser, ProfileInstitution, UserProfile } from '../store';
export { isAuthCompleted, useAuthCompleted } from './isAuthCompleted';
export { logout } from './logout';
