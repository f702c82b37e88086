import { i18nKeys } from '@/i18n';
import { HealthStateFilterEnum } from './types';

/** The menu of the filter, in its order. */
export const healthStateData = [
  { key: 'all', label: i18nKeys.HEALTH_STATE_FILTER_ALL, value: HealthStateFilterEnum.All },
  {
    key: 'above37',
    label: i18nKeys.HEALTH_STATE_FILTER_ABOVE_37,
    value: HealthStateFilterEnum.Above37,
  },
  {
    key: 'hasSymptom',
    label: i18nKeys.HEALTH_STATE_FILTER_HAS_SYMPTOM,
    value: HealthStateFilterEnum.HasSymptom,
  },
  {
    key: 'noHealthRecord',
    label: i18nKeys.HEALTH_STATE_FILTER_NO_HEALTH_RECORD,
    value: HealthStateFilterEnum.NoHealthRecord,
  },
  {
    key: 'onlySwim',
    label: i18nKeys.HEALTH_STATE_FILTER_ONLY_SWIM,
    value: HealthStateFilterEnum.OnlySwim,
  },
  {
    key: 'onlyNoSwim',
    label: i18nKeys.HEALTH_STATE_FILTER_ONLY_NO_SWIM,
    value: HealthStateFilterEnum.OnlyNoSwim,
  },
];
