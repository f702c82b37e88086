import { namespace } from './namespace';

/** The library's build record; the build fills in its time and its source revision. */
export const _info = namespace({
  version: '2.0.91',
  format: 'es',
  createAt: process.env.EXPO_PUBLIC_BUILD_TIME ?? '',
  commitId: process.env.EXPO_PUBLIC_GIT_HASH ?? '',
});
