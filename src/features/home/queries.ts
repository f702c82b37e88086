import { queryKeys, useQueryWithCache } from '@/core/query';
import { getTsAnnouncement } from './api';

export const useTsAnnouncementQuery = () =>
  useQueryWithCache(queryKeys.home.getTsAnnouncement.toKey(), getTsAnnouncement);
