import { service } from '@/core/http';
import type { TsAnnouncementInfo } from './types';

export const getTsAnnouncement = () =>
  service('zmsV2').get<TsAnnouncementInfo>('ts-announcement/zt');
