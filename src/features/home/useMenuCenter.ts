import { useEffect, useEffectEvent } from 'react';
import type { MenuVisibility } from '@/core/store';
import { useFeatureEnableQuery, useIsContextCurrent } from '@/core/teacher';
import { menuItemList } from './menuItemList';
import { getVisibleNames, rebuildMenus } from './menuLists';
import { useMenuCenterSetting } from './useMenuCenterSetting';

/**
 * The menus that are open to the teacher. Only a context of the session's own institution says which:
 * without one, or with one of the institution before, the teacher's own list stays as it is.
 */
export function useMenuCenter() {
  const { data: enabledMenus, isLoading, error, refetch } = useFeatureEnableQuery();
  const isKnown = useIsContextCurrent();
  const { storedMenus, saveMenus, resetMenus } = useMenuCenterSetting();

  const defaultMenus: MenuVisibility[] = isKnown
    ? menuItemList
        .filter(({ key }) => key !== 'menuCenter' && enabledMenus.includes(key))
        .map(({ key }) => ({ menuName: key, visible: true }))
    : [];
  const ownMenus =
    isKnown && storedMenus?.length ? rebuildMenus(storedMenus, defaultMenus) : storedMenus;

  const keep = useEffectEvent((menus: MenuVisibility[]) =>
    menus.length > 0 ? saveMenus(menus) : resetMenus(),
  );
  useEffect(() => {
    if (ownMenus && ownMenus !== storedMenus) keep(ownMenus);
  }, [ownMenus, storedMenus]);

  const menus = isLoading ? [] : (ownMenus ?? defaultMenus);
  return {
    defaultMenus,
    menus,
    homeMenuNames: [...getVisibleNames(menus), 'menuCenter'],
    saveMenus,
    resetMenus,
    /** Whether it is known which menus the teacher may use. */
    isKnown,
    isLoading,
    error,
    refetch,
  };
}
