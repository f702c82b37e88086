import { Networking } from 'react-native';
import type { RemoveCookies } from './types';

export const removeCookies: RemoveCookies = () => Networking.clearCookies(() => undefined);
