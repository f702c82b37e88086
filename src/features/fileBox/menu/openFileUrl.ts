import { openLink } from '@/core/openLink';
import type { FileBoxFile } from '../types';

/** Hands a file to the device. Old files may have no address, and then there is nothing to open. */
export function openFileUrl({ url }: Pick<FileBoxFile, 'url'>) {
  if (url) openLink(url);
}
