import { i18nKeys } from '@/i18n';
import { VideoQuality } from './types';

export const MOMENT_EVERY_PAGE_MEDIA_COUNT = 9;

export const MOMENT_COLOR = { READ: '#40CEFF', UNREAD: '#FF7171' } as const;

export const MOMENT_DETAIL_PANEL_PADDING_HORIZONTAL = 16;

export const VIDEO_QUALITY_FILTER_ITEMS = [
  { value: VideoQuality.Q480p, label: i18nKeys.MOMENT_VIDEO_NORMAL_QUALITY },
  { value: VideoQuality.Q720p, label: i18nKeys.MOMENT_VIDEO_HIGH_QUALITY },
];
