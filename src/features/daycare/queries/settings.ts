import { queryKeys, useQueryWithCache } from '@/core/query';
import { getDaycarePassword, getDaycareSettingStage } from '../api';
import type { DaycareStageSetting } from '../types';

const noSettings: DaycareStageSetting[] = [];

const getKeysInUse = (settings: DaycareStageSetting[]) =>
  settings.filter(({ inUse }) => inUse).map(({ stage }) => stage);

/** How the stages are set up for a year; without one, for the year that the service takes. */
export function useSettingStage(year?: number) {
  const query = useQueryWithCache(queryKeys.daycare.settingStage.toKeyWithArgs(year), () =>
    getDaycareSettingStage(year),
  );
  const { data, isLoading, refetch } = query;
  const settingStageList = data ?? noSettings;
  return {
    isLoadingSettingStageList: isLoading,
    settingStageList,
    settingStageKeyList: getKeysInUse(settingStageList),
    /** Waits for them where they have not come yet. */
    async loadSettings() {
      const settings = data ?? (await refetch({ throwOnError: true })).data ?? noSettings;
      return { settings, stageKeys: getKeysInUse(settings) };
    },
    query,
  };
}

export const usePasswordSetting = () =>
  useQueryWithCache(queryKeys.daycare.settingPassword.toKey(), getDaycarePassword);
