import { ChannelVideoType } from '@/common/constant';
import { getDateEnd, getDateStart } from '@/common/dates';
import { demand, service } from '@/core/http';
import { PAGE_SIZE } from '@/core/query';
import type {
  AlbumCondition,
  BatchAddImagesRequest,
  NewAlbumVideo,
  QKCloudImage,
  QKCloudTag,
  QKCloudVideo,
} from './types';

const sns = service('snsV2');

export async function getQKCloudImage(condition: AlbumCondition, pageIndex: number) {
  const { uploadStartDate, uploadEndDate, tagIds = [] } = condition;
  const { rows } = await sns.search<{ rows: QKCloudImage[] }>('qk-cloud/image/zt/list', {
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
  const { list } = await sns.search<{ list: QKCloudVideo[] }>('media/zt/video/list', {
    page: pageIndex + 1,
    pageCount: PAGE_SIZE.albums,
  });
  return list;
}

export const getQKCloudTags = () => sns.get<QKCloudTag[]>('qk-cloud/tag/zt');

/** Gives the pictures in the order of the files. */
export const batchAddQKCloudImage = (request: BatchAddImagesRequest) =>
  sns.post<QKCloudImage[]>('qk-cloud/image/batch-add', request, { once: true });

/** Gives the id of the new video. */
export async function addQKCloudVideo(video: NewAlbumVideo) {
  const body = { videoType: ChannelVideoType.NormalVideo, ...video };
  const id = await sns.post<number | undefined>('media/zt/video', body, { once: true });
  demand(id !== undefined);
  return id;
}
