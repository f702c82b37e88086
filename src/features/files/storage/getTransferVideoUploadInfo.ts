import type { LocalFile } from '../types';
import { getUploadPrepareInfo } from './getUploadPrepareInfo';
import { getFileName, getTargetUrl } from './target';
import { TransferError } from './TransferError';
import type { TransferVideoUploadInfo } from './types';

/** A long video on a slow line takes its time. */
const MINUTES = 60;

/** For a video that the device transcodes and sends by itself, together with a picture of it. */
export async function getTransferVideoUploadInfo(
  module: string,
  file: LocalFile,
): Promise<TransferVideoUploadInfo> {
  const access = await getUploadPrepareInfo(2, MINUTES);
  const [video, thumb] = access.guidList;
  if (!video || !thumb) throw new TransferError('The service named too few blobs.');
  const url = getTargetUrl(access, module, video, getFileName(file));
  const thumbUrl = getTargetUrl(access, module, thumb, 'thumb.png');
  return {
    url,
    thumbUrl,
    sasUrl: `${url}?${access.sas}`,
    thumbSasUrl: `${thumbUrl}?${access.sas}`,
  };
}
