import { useTourGuideControllerWithConfig } from '@/components/TourGuide';
import { i18nKeys } from '@/i18n';

const config = [
  { id: 'unconfirmed', i18n: i18nKeys.GUIDE_LEAVE_UNCONFIRMED },
  { id: 'add', i18n: i18nKeys.GUIDE_LEAVE_ADD },
  { id: 'class', i18n: i18nKeys.GUIDE_LEAVE_CLASS },
  { id: 'calendar', i18n: i18nKeys.GUIDE_LEAVE_CALENDAR },
  { id: 'content', i18n: i18nKeys.GUIDE_LEAVE_CONTENT },
] as const;

export const useLeaveGuide = () => useTourGuideControllerWithConfig('leave', config);
