import { service } from '@/core/http';

interface TsAnnouncementInfo {
  isShow: boolean;
  /** Lines of text with links such as "[title](address)". */
  content: string;
}

export const getTsAnnouncement = () =>
  service('zmsV2').get<TsAnnouncementInfo>('ts-announcement/zt');
