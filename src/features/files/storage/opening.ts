import { getAzureFileInfo, parseBlobUrl, type StoredFile } from '@/common/blobs';
import { buildUri } from '@/core/http';
import { openLink } from '@/core/openLink';

/** An address without sign-in that leads to a stored file. */
export const getAttachmentRedirectUrl = (file: StoredFile): string =>
  buildUri('anonymous', 'communicationV2', 'azure', 'url', getAzureFileInfo(file).params);

/** Lets the device open a blob; throws at once when the address is not one of the storage. */
export function openByUrl(url: string, fileName?: string | null) {
  const blob = parseBlobUrl(url);
  const { containerName, blobName } = blob;
  const name = fileName ?? blob.fileName;
  openLink(
    blob.azsVersion ? url : getAttachmentRedirectUrl({ containerName, blobName, fileName: name }),
  );
}

/** Lets the device open an attachment; throws at once when its address is not one of the storage. */
export function openByAttachment(file: StoredFile) {
  const url = file.url || file.Url;
  if (url) openByUrl(url, file.fileName ?? file.FileName);
  else openLink(getAttachmentRedirectUrl({ ...file, url: null, Url: null }));
}

/**
 * Called when an attachment is removed. Blobs stay: a record that was saved before may still name
 * them.
 */
export const deleteByUrls = (_urls: readonly string[]): void => {};
