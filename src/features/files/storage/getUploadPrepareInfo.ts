import { getBlobBaseUri } from '@/common/blobHost';
import { guid } from '@/common/guid';
import { type ApiEnvelope, buildUri, FetchClient } from '@/core/http';
import type { UploadPrepareInfo } from './types';

interface Access {
  accountName: string;
  containerName: string;
  sasToken: string;
  guidList: string[];
}

/** Asks the service for the right to store some files, all of them in one request. */
export async function getUploadPrepareInfo(
  count = 1,
  expiredMinutes = 5,
  signal?: AbortSignal,
): Promise<UploadPrepareInfo> {
  const { data } = await FetchClient.get<ApiEnvelope<Access>>(
    buildUri('azure', 'sas', String(count)),
    { params: { t: guid(), expiredMinutes }, signal },
  );
  const { accountName, containerName, sasToken, guidList } = data.data;
  return { baseUri: getBlobBaseUri(accountName), containerName, sas: sasToken, guidList };
}
