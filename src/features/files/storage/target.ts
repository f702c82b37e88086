import { buildBlobHttpHeaders, buildBlobUrl } from '@/common/blobs';
import { getFileExt } from '@/common/files';
import { parseFileNameFromPath } from '../fileTypes';
import type { LocalFile } from '../types';
import type { UploadPrepareInfo } from './types';

export const getFileName = ({ fileName, path }: LocalFile): string =>
  fileName || parseFileNameFromPath(path);

/** The address under which a file will be found; only its extension enters it. */
export function getTargetUrl(
  { baseUri, containerName }: UploadPrepareInfo,
  module: string,
  guid: string,
  fileName: string,
): string {
  // "連絡No.3#2" ends in no extension: its "#" would cut the address off.
  const excludeFileExt = !/^[a-z0-9]*$/.test(getFileExt(fileName));
  return buildBlobUrl({ baseUri, containerName, module, guid, fileName }, { excludeFileExt });
}

/** What the storage service demands with a file. */
export function getTransferHeaders(fileName: string): Record<string, string> {
  const { contentType, contentDisposition } = buildBlobHttpHeaders(fileName);
  return {
    'x-ms-date': new Date().toUTCString(),
    'x-ms-version': '2018-03-28',
    'x-ms-blob-type': 'BlockBlob',
    'content-type': 'application/octet-stream',
    'x-ms-blob-content-type': contentType,
    'x-ms-blob-content-disposition': contentDisposition,
  };
}
