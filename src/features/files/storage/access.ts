import { getBlobBaseUri } from '@/common/blobHost';
import { buildBlobUrl } from '@/common/blobs';
import { getFileExt } from '@/common/files';
import { guid } from '@/common/guid';
import { service } from '@/core/http';
import { i18nKeys } from '@/i18n';
import { parseFileNameFromPath } from '../fileTypes';
import type { LocalFile } from '../types';

export interface UploadPrepareInfo {
  /** The address of the storage account, without a "/" at its end. */
  baseUri: string;
  containerName: string;
  /** The signature that lets anybody write for some minutes: it must reach no record, log or alert. */
  sas: string;
  /** The name of the blob of each file. */
  guidList: string[];
}

/** Why a file did not get into the storage. */
export class TransferError extends Error {
  /** What the user is told. */
  readonly msgKey: string;

  constructor(message: string, msgKey: string = i18nKeys.QK_SERVER_ERROR) {
    // What the device says about a request may quote its address, which ends in the signature.
    super(message.replaceAll(/\?\S*/g, ''));
    this.name = 'TransferError';
    this.msgKey = msgKey;
  }
}

interface Access {
  accountName: string;
  containerName: string;
  sasToken: string;
  guidList: string[];
}

const azure = service('azure');

/** Asks the service for the right to store some files, all of them in one request. */
export async function getUploadPrepareInfo(
  count = 1,
  expiredMinutes = 5,
  signal?: AbortSignal,
): Promise<UploadPrepareInfo> {
  const params = { t: guid(), expiredMinutes };
  const access = await azure.get<Access>(`sas/${count}`, { params, signal });
  const { accountName, containerName, sasToken, guidList } = access;
  return { baseUri: getBlobBaseUri(accountName), containerName, sas: sasToken, guidList };
}

/** The same, sure of a name for each file: two under one name would overwrite each other. */
export async function getAccess(count: number, minutes?: number, signal?: AbortSignal) {
  const access = await getUploadPrepareInfo(count, minutes, signal);
  const guids = new Set(access.guidList.slice(0, count).filter(Boolean));
  if (guids.size < count) throw new TransferError('The service named too few blobs.');
  return access;
}

export const getFileName = ({ fileName, path }: LocalFile): string =>
  fileName || parseFileNameFromPath(path);

/** The address under which a file will be found; only its extension enters it. */
export function getTargetUrl(
  { baseUri, containerName }: UploadPrepareInfo,
  module: string,
  blob: string,
  fileName: string,
): string {
  // "連絡No.3#2" ends in no extension: its "#" would cut the address off.
  const excludeFileExt = !/^[a-z0-9]*$/.test(getFileExt(fileName));
  return buildBlobUrl({ baseUri, containerName, module, guid: blob, fileName }, { excludeFileExt });
}

/** Where a video and its poster go, and the signed addresses at which they can be written. */
export interface TransferVideoUploadInfo {
  url: string;
  thumbUrl: string;
  sasUrl: string;
  thumbSasUrl: string;
}

/** A long video on a slow line takes its time. */
const VIDEO_MINUTES = 60;

/** For a video that the device transcodes and sends by itself, together with a picture of it. */
export async function getTransferVideoUploadInfo(
  module: string,
  file: LocalFile,
): Promise<TransferVideoUploadInfo> {
  const access = await getAccess(2, VIDEO_MINUTES);
  const [video = '', thumb = ''] = access.guidList;
  const url = getTargetUrl(access, module, video, getFileName(file));
  const thumbUrl = getTargetUrl(access, module, thumb, 'thumb.png');
  return {
    url,
    thumbUrl,
    sasUrl: `${url}?${access.sas}`,
    thumbSasUrl: `${thumbUrl}?${access.sas}`,
  };
}
