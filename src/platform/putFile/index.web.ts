import type { PutFile } from './types';

/** `fetch` does not tell how much has been sent. */
export const putFile: PutFile = async ({ path, url, headers, signal, onProgress }) => {
  const file = await (await fetch(path)).blob();
  signal?.throwIfAborted();
  return new Promise((resolve, reject) => {
    const request = new XMLHttpRequest();
    const stop = () => request.abort();
    request.open('PUT', url);
    for (const [name, value] of Object.entries(headers)) request.setRequestHeader(name, value);
    request.upload.onprogress = ({ loaded, total }) => onProgress?.(loaded, total);
    request.onload = () => resolve({ status: request.status, size: file.size });
    request.onerror = () => reject(new Error('The connection broke off.'));
    request.onabort = () => reject(new Error('The transfer was stopped.'));
    request.onloadend = () => signal?.removeEventListener('abort', stop);
    signal?.addEventListener('abort', stop);
    request.send(file);
  });
};
