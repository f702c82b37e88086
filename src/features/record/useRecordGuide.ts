import { useTourGuideControllerWithConfig } from '@/components/TourGuide';
import { i18nKeys } from '@/i18n';

const config = [
  { id: 'add', i18n: i18nKeys.GUIDE_CLASSRECORD_ADD },
  { id: 'class', i18n: i18nKeys.GUIDE_CLASSRECORD_CLASS },
  { id: 'calendar', i18n: i18nKeys.GUIDE_CLASSRECORD_CALENDAR },
  { id: 'content', i18n: i18nKeys.GUIDE_CLASSRECORD_CONTENT },
] as const;

export const useRecordGuide = () => useTourGuideControllerWithConfig('record', config);
