import type { Downloads } from './types';

/** What has been saved, by its path. */
export const files = new Map<string, string>();

export const downloads: Downloads = {
  async save({ url, fileName, signal, onProgress }) {
    const answer = await fetch(url);
    const path = `/documents/${fileName}`;
    const text = await answer.text();
    if (signal?.aborted) throw new Error('canceled');
    onProgress?.(text.length, text.length);
    files.set(path, text);
    return { status: answer.status, path };
  },
  async remove(path) {
    files.delete(path);
  },
  async preview(path) {
    if (!path.endsWith('.txt')) throw new Error('document is not supported');
  },
};
