import { useTourGuideControllerWithConfig } from '@/components/TourGuide';
import { i18nKeys } from '@/i18n';

const config = [
  { id: 'filter', i18n: i18nKeys.GUIDE_DAYCARE_FILTER },
  { id: 'class', i18n: i18nKeys.GUIDE_DAYCARE_CLASS },
  { id: 'search', i18n: i18nKeys.GUIDE_DAYCARE_SEARCH },
  { id: 'state', i18n: i18nKeys.GUIDE_DAYCARE_STATE },
  { id: 'content', i18n: i18nKeys.GUIDE_DAYCARE_KID },
] as const;

export const useDaycareGuide = () => useTourGuideControllerWithConfig('daycare', config);
