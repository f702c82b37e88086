import { service } from '@/core/http';

/** Whether somebody of the staff signs in with these. */
export const checkTeacher = (credentials: { name: string; password: string }) =>
  service('teaching').search<boolean>('punchmanage/checkteacher', credentials);
