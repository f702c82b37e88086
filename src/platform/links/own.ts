import { createListeners } from '../listeners';

const ownLinks = createListeners<[string]>();

export const subscribe = ownLinks.add;
export const arrive = ownLinks.tell;

/** An address of the app's own needs no way through the system, which would ask or do nothing. */
export function openOwn(url: string): boolean {
  const isOwn = url.startsWith('rezuvevozer://');
  if (isOwn) arrive(url);
  return isOwn;
}
