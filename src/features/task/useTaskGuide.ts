import { useTourGuideControllerWithConfig } from '@/components/TourGuide';
import { i18nKeys } from '@/i18n';

const config = [
  { id: 'taskSearch', i18n: i18nKeys.GUIDE_TASK_SEARCH },
  { id: 'taskBatchAgree', i18n: i18nKeys.GUIDE_TASK_BATCH_AGREE },
  { id: 'taskFilterStatus', i18n: i18nKeys.GUIDE_TASK_FILTER_STATUS },
  { id: 'taskNotify', i18n: i18nKeys.GUIDE_TASK_NOTIFY },
  { id: 'taskContribute', i18n: i18nKeys.GUIDE_TASK_CONTRIBUTE },
  { id: 'taskFavorite', i18n: i18nKeys.GUIDE_TASK_FAVORITE },
  { id: 'taskData', i18n: i18nKeys.GUIDE_TASK_CARD },
] as const;

export const useTaskGuide = () => useTourGuideControllerWithConfig('task', config);
