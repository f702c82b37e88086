import { ChannelVideoType } from '@/common/constant';
import { getDateEnd, getDateStart } from '@/common/dates';
import { type ApiEnvelope, buildUri, FetchClient } from '@/core/http';
import { PAGE_SIZE } from '@/core/query';
import type {
  AlbumCondition,
  BatchAddImagesRequest,
  NewAlbumVideo,
  QKCloudImage,
  QKCloudTag,
  QKCloudVideo,
} from './types';

async function post<Data>(path: string, body: object): Promise<Data> {
  const { data } = await FetchClient.post<ApiEnvelope<Data>>(buildUri('snsV2', path), body);
  return data.data;
}

export async function getQKCloudImage(condition: AlbumCondition, pageIndex: number) {
  const { uploadStartDate, uploadEndDate, tagIds = [] } = condition;
  const { rows } = await post<{ rows: QKCloudImage[] }>('qk-cloud/image/zt/list', {
    limit: PAGE_SIZE.albums,
    pageIndex,
    tagIds,
    uploadStartDate: uploadStartDate ? getDateStart(uploadStartDate) : null,
    uploadEndDate: uploadEndDate ? getDateEnd(uploadEndDate) : null,
  });
  return rows;
}

/** This operation counts its pages from 1. */
export async function getQKCloudVideo(pageIndex: number) {
  const { list } = await post<{ list: QKCloudVideo[] }>('media/zt/video/list', {
    page: pageIndex + 1,
    pageCount: PAGE_SIZE.albums,
  });
  return list;
}

export async function getQKCloudTags() {
  const uri = buildUri('snsV2', 'qk-cloud/tag/zt');
  return (await FetchClient.get<ApiEnvelope<QKCloudTag[]>>(uri)).data.data;
}

/** Gives the pictures in the order of the files. */
export const batchAddQKCloudImage = (request: BatchAddImagesRequest) =>
  post<QKCloudImage[]>('qk-cloud/image/batch-add', request);

/** Gives the id of the new video. */
export const addQKCloudVideo = (video: NewAlbumVideo) =>
  post<number>('media/zt/video', { videoType: ChannelVideoType.NormalVideo, ...video });
