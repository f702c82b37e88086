import { useEffect, useEffectEvent } from 'react';
import { menuCenterSlice, type MenuVisibility, useDispatch, useSelector } from '@/core/store';
import { useFeatureEnableQuery, useInstitutionBaseInfo, useIsContextCurrent } from '@/core/teacher';
import { menuItemList } from './menuItemList';
import { getVisibleNames, rebuildMenus } from './menuLists';

/** The teacher's own choice and order of the menus, if there is one; each institution has its own. */
function useMenuCenterSetting() {
  const dispatch = useDispatch();
  const teacherId = useInstitutionBaseInfo()?.teacherId;
  const storedMenus = useSelector(
    ({ menuCenter }) => menuCenter.find((entry) => entry.teacherId === teacherId)?.menuList,
  );
  return {
    storedMenus,
    saveMenus(menuList: MenuVisibility[]) {
      if (teacherId === undefined) return;
      dispatch(menuCenterSlice.actions.save({ teacherId, menuList }));
    },
    resetMenus() {
      if (teacherId === undefined) return;
      dispatch(menuCenterSlice.actions.reset({ teacherId }));
    },
  };
}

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
