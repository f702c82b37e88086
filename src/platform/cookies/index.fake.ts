import type { RemoveCookies } from './types';

export const removeCookies: RemoveCookies = () => undefined;
