import { useTourGuideControllerWithConfig } from '@/components/TourGuide';
import { i18nKeys } from '@/i18n';

const config = [
  { id: 'filter', i18n: i18nKeys.GUIDE_COMMENT_FILTER },
  { id: 'class', i18n: i18nKeys.GUIDE_COMMENT_CLASS },
  { id: 'content', i18n: i18nKeys.GUIDE_COMMENT_CONTENT },
] as const;

export const useCommentGuide = () => useTourGuideControllerWithConfig('comment', config);
