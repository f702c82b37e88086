import { useTourGuideControllerWithConfig } from '@/components/TourGuide';
import { i18nKeys } from '@/i18n';

const config = [
  { id: 'class', i18n: i18nKeys.GUIDE_ATTENDANCE_CLASS },
  { id: 'calendar', i18n: i18nKeys.GUIDE_ATTENDANCE_CALENDAR },
  { id: 'content', i18n: i18nKeys.GUIDE_ATTENDANCE_ITEM },
] as const;

export const useAttendGuide = () => useTourGuideControllerWithConfig('attend', config);
