import { getApps } from '@react-native-firebase/app';

/** False in a build without the project's service files, where every call of its modules throws. */
export const hasFirebase = getApps().length > 0;
