import { withOwnOrigin } from '@/common/ownOrigin';

const url = withOwnOrigin(process.env.EXPO_PUBLIC_TEST_CONTAINER_URL);
/** Lets its holder write into the container; builds for the institutions have none. */
const key = process.env.EXPO_PUBLIC_TEST_CONTAINER_KEY;

/** Where the next file of this extension can be written. */
export function getTarget(extension: '.mp4' | '.png'): string {
  if (!url || !key) {
    throw Object.assign(new Error('This build has no test container.'), { code: 'NO_CONTAINER' });
  }
  return `${url}/${Date.now()}${extension}?${key}`;
}
