import type { PutFile } from './types';

/** What the files of a test hold; the others hold their own path. */
export const contents = new Map<string, string>();

/** Tells, for the file at a path, how much of it has been sent: at any time, as devices do. */
export const reports = new Map<string, (sentBytes: number) => void>();

export const putFile: PutFile = async ({ path, url, headers, signal, onProgress }) => {
  const body = new TextEncoder().encode(contents.get(path) ?? path);
  reports.set(path, (sentBytes) => onProgress?.(sentBytes, body.length));
  const { status } = await fetch(url, { method: 'PUT', headers, body, signal }).catch((error) => {
    // Phones quote the address, too.
    throw new Error(`${String(error)} (${url})`);
  });
  if (body.length > 0) onProgress?.(body.length, body.length);
  return { status, size: body.length };
};
