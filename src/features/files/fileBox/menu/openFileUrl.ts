import { crashReports } from '@/platform/crashReports';
import { links } from '@/platform/links';
import type { FileBoxFile } from '../types';

/** Hands a file to the device. Old files may have no address, and then there is nothing to open. */
export function openFileUrl({ url }: Pick<FileBoxFile, 'url'>) {
  if (!url) return;
  links.openUrl(url).catch((error: unknown) => {
    crashReports.log(`A file of the file box was not opened: ${String(error)}`);
  });
}
