import ReactNativeBlobUtil from 'react-native-blob-util';
import type { Downloads } from './types';

const { config, fs, ios } = ReactNativeBlobUtil;

export const downloads: Downloads = {
  async save({ url, fileName, signal, onProgress }) {
    const path = `${fs.dirs.DocumentDir}/${fileName}`;
    const transfer = config({ path }).fetch('GET', url);
    const cancel = () => void transfer.cancel();
    signal?.addEventListener('abort', cancel);
    try {
      const answer = await transfer.progress((received, total) =>
        onProgress?.(Number(received), Number(total)),
      );
      return { status: answer.info().status, path };
    } finally {
      signal?.removeEventListener('abort', cancel);
    }
  },
  remove: (path) => fs.unlink(path),
  // The library's name for the preview; its own "previewDocument" opens a menu.
  preview: (path) => ios.openDocument(path),
};
