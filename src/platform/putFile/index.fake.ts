import type { PutFile } from './types';

/** What the files of a test hold; the others hold their own path. */
export const contents = new Map<string, string>();

export const putFile: PutFile = async ({ path, url, headers, signal, onProgress }) => {
  const body = new TextEncoder().encode(contents.get(path) ?? path);
  const { status } = await fetch(url, { method: 'PUT', headers, body, signal }).catch((error) => {
    // Phones quote the address, too.
    throw new Error(`${String(error)} (${url})`);
  });
  if (body.length > 0) onProgress?.(body.length, body.length);
  return { status, size: body.length };
};
