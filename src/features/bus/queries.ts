import { queryKeys, useQueryWithCache } from '@/core/query';
import { getBusLocationSetting } from './api';
import type { BusLocationSetting } from './types';

export const useLocationSettingQuery = <Selected = BusLocationSetting>(
  select?: (setting: BusLocationSetting) => Selected,
) => useQueryWithCache(queryKeys.bus.locationSetting.toKey(), getBusLocationSetting, { select });

export function useLocationSetting() {
  const { isFetching: isFetchingSetting, data: locationSetting } = useLocationSettingQuery();
  return { isFetchingSetting, locationSetting };
}
