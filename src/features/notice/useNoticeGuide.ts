import { useTourGuideControllerWithConfig } from '@/components/TourGuide';
import { i18nKeys } from '@/i18n';

const config = [
  { id: 'search', i18n: i18nKeys.GUIDE_NOTICE_SEARCH },
  { id: 'add', i18n: i18nKeys.GUIDE_NOTICE_ADD },
  { id: 'tabs', i18n: i18nKeys.GUIDE_NOTICE_TABS },
  { id: 'class', i18n: i18nKeys.GUIDE_NOTICE_CLASS },
  { id: 'content', i18n: i18nKeys.GUIDE_NOTICE_CONTENT },
] as const;

export const useNoticeGuide = () => useTourGuideControllerWithConfig('notice', config);
