import { getAzureFileInfo, parseBlobUrl, type StoredFile } from '@/common/blobs';
import { buildUri } from '@/core/http';
import { crashReports } from '@/platform/crashReports';
import { links } from '@/platform/links';

/** Lets the device open an address as it stands. */
export function openAddress(url: string) {
  links.openUrl(url).catch((error: unknown) => {
    crashReports.log(`A stored file was not opened: ${String(error)}`);
  });
}

/** An address without sign-in that leads to a stored file. */
export const getAttachmentRedirectUrl = (file: StoredFile): string =>
  buildUri('anonymous', 'communicationV2', 'azure', 'url', getAzureFileInfo(file).params);

/** Lets the device open a blob; throws at once when the address is not one of the storage. */
export function openByUrl(url: string, fileName?: string | null) {
  const blob = parseBlobUrl(url);
  const { containerName, blobName } = blob;
  const name = fileName ?? blob.fileName;
  openAddress(
    blob.azsVersion ? url : getAttachmentRedirectUrl({ containerName, blobName, fileName: name }),
  );
}

/** Lets the device open an attachment; throws at once when its address is not one of the storage. */
export function openByAttachment(file: StoredFile) {
  const url = file.url || file.Url;
  if (url) openByUrl(url, file.fileName ?? file.FileName);
  else openAddress(getAttachmentRedirectUrl({ ...file, url: null, Url: null }));
}
