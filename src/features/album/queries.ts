import { useEffect, useEffectEvent } from 'react';
import {
  noCacheQueryKeys,
  PAGE_SIZE,
  queryKeys,
  useInfiniteQuery,
  useQueryWithCache,
} from '@/core/query';
import { getQKCloudImage, getQKCloudTags, getQKCloudVideo } from './api';
import type { AlbumCondition } from './types';

const pageSize = PAGE_SIZE.albums;

export const useQKCloudImages = (condition: AlbumCondition, enabled: boolean) =>
  useInfiniteQuery(
    noCacheQueryKeys.album.images.toKeyWithArgs(condition),
    async (pageIndex) => ({ list: await getQKCloudImage(condition, pageIndex), pageSize }),
    { enabled, select: ({ list }) => list },
  );

export function useQKCloudVideos(enabled: boolean, onlyTranscoded: boolean) {
  const query = useInfiniteQuery(
    noCacheQueryKeys.album.videos.toKey(),
    async (pageIndex) => ({ list: await getQKCloudVideo(pageIndex), pageSize }),
    {
      enabled,
      select: ({ list }) =>
        onlyTranscoded ? list.filter(({ transcodeSucceed }) => transcodeSucceed) : list,
    },
  );

  // What is left of a page may not fill the screen, and then nobody can scroll to its end.
  const fillScreen = useEffectEvent(() => {
    if (enabled && query.data && query.data.length < pageSize) void query.fetchNextPage();
  });
  useEffect(() => fillScreen(), [query.dataUpdatedAt]);
  return query;
}

export const useQKCloudTags = () =>
  useQueryWithCache(queryKeys.qkCloud.tags.toKey(), getQKCloudTags);
