import { File, UploadType } from 'expo-file-system';
import type { PutFile } from './types';

export const putFile: PutFile = async ({ path, url, headers, signal, onProgress }) => {
  // Every file but an empty one has its last report.
  let size = 0;
  const { status } = await new File(path).upload(url, {
    httpMethod: 'PUT',
    uploadType: UploadType.BINARY_CONTENT,
    // A background session would go on when nobody waits for the file any more.
    sessionType: 'foreground',
    headers,
    signal,
    onProgress({ bytesSent, totalBytes }) {
      size = totalBytes;
      onProgress?.(bytesSent, totalBytes);
    },
  });
  return { status, size };
};
