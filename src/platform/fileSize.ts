import { File } from 'expo-file-system';

/** The size of a file of the app in bytes. */
export function fileSize(uri: string): number {
  const file = new File(uri);
  // Not every platform's form of the library knows the member.
  return 'size' in file && typeof file.size === 'number' ? file.size : 0;
}
