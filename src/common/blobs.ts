import { readBaseUri } from './blobHost';
import { isNil } from './checks';
import { MIME, PREVIEW_MIME_TYPE_LIST } from './constant/files';
import { getFileExt } from './files';
import { namespace } from './namespace';

/** The folder of each feature inside a storage container. */
export const AzureStorageModule = namespace({
  notice: 'notice',
  event: 'event',
  task: 'task',
  comment: 'comment',
  moment: 'moment',
  store: 'store',
  billNotice: 'bill-notice',
  fd: 'fd',
  videopro: 'videopro',
  customTemplate: 'custom-template',
  apply: 'apply',
  activity: 'activity',
  snn: 'snn',
  qkFile: 'qk-file',
  contactBook: 'contact-book',
  other: 'other',
});
export type AzureStorageModule = (typeof AzureStorageModule)[keyof typeof AzureStorageModule];

const VERSION = 'v3';

export interface BlobNameParts {
  module: string;
  guid: string;
  fileName: string;
}

export interface BlobNameOptions {
  excludeModule?: boolean;
  excludeFileExt?: boolean;
}

/** "notice/v3/<guid>.pdf"; without a folder the file alone. */
export function buildBlobName(parts: BlobNameParts, options: BlobNameOptions = {}): string {
  const folder = options.excludeModule ? '' : parts.module;
  const extension = options.excludeFileExt ? '' : getFileExt(parts.fileName);
  const file = [parts.guid, extension].filter(Boolean).join('.');
  return [folder, folder && VERSION, file].filter(Boolean).join('/');
}

export function buildBlobUrl(
  { baseUri, containerName, ...parts }: BlobNameParts & { baseUri: string; containerName: string },
  options?: BlobNameOptions,
): string {
  return `${baseUri}/${containerName}/${buildBlobName(parts, options)}`;
}

/** What a file is stored with, so that a browser shows it or saves it under its own name. */
export function buildBlobHttpHeaders(fileName: string) {
  const extension = getFileExt(fileName);
  const disposition = PREVIEW_MIME_TYPE_LIST.includes(extension) ? 'inline' : 'attachment';
  return {
    contentType: MIME[extension] ?? 'application/octet-stream',
    contentDisposition: `${disposition}; filename=${encodeURIComponent(fileName)}`,
  };
}

export interface BlobUrlInfo {
  baseUri: string;
  containerName: string;
  /** The feature's folder; empty where the container has no folders. */
  module: string;
  fileName: string;
  blobName: string;
  /** "v3" for a blob that may be opened directly; empty for one that needs the service's redirect. */
  azsVersion: string;
}

export function parseBlobUrl(url: string): BlobUrlInfo {
  const baseUri = readBaseUri(url);
  if (baseUri === undefined) {
    throw new Error(`Invalid url, it is not azure blob storage url: ${url}`);
  }
  const [containerName = '', ...path] = url.slice(baseUri.length + 1).split('/');
  if (path.length === 0) throw new Error(`Invalid url, not contains blob name: ${url}`);
  if (url.endsWith('/')) throw new Error(`Invalid url, can not end with "/": ${url}`);

  const hasFolder = containerName.startsWith('container-') && path.length >= 2;
  const version = hasFolder && path.length >= 3 ? (path[1] ?? '') : '';
  return {
    baseUri,
    containerName,
    module: hasFolder ? (path[0] ?? '') : '',
    fileName: path.at(-1) ?? '',
    blobName: path.join('/'),
    azsVersion: /^v\d+$/.test(version) ? version : '',
  };
}

/** A stored file as the records of the features describe it. */
export interface StoredFile {
  url?: string | null;
  Url?: string | null;
  containerName?: string | null;
  blobName?: string | null;
  fileName?: string | null;
  FileName?: string | null;
}

export interface AzureFileInfo {
  containerName: string;
  blobName: string;
  fileName: string;
  /** The end of the address at which the service redirects to the file. */
  params: string;
}

function locate(file: StoredFile): Pick<AzureFileInfo, 'containerName' | 'blobName'> {
  const url = file.url ?? file.Url;
  if (isNil(url)) {
    return { containerName: file.containerName ?? '', blobName: file.blobName ?? '' };
  }
  const baseUri = readBaseUri(url) ?? url.split('/', 3).join('/');
  const [container = '', ...path] = url.slice(baseUri.length + 1).split('/');
  return { containerName: path.length > 0 ? container : '', blobName: path.join('/') };
}

export function getAzureFileInfo(file: StoredFile): AzureFileInfo {
  const { containerName, blobName } = locate(file);
  const fileName = file.fileName ?? file.FileName ?? '';
  const params = `${containerName}/${encodeURIComponent(blobName)}/${encodeURIComponent(fileName)}`;
  return { containerName, blobName, fileName, params };
}
