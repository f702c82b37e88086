import { useEffect } from 'react';
import { useNavigation } from '@/core/navigation';
import { isGakuhiSlice, useDispatch, useSelector } from '@/core/store';
import { useContextQuery } from '@/core/teacher';
import type { MenuItemConfig } from './menuItemList';

/** Whether the institution may open the kids' records only. */
export const useIsGakuhi = () => useSelector((state) => state.isGakuhi);

/** Keeps the store's flag in step with the institution. */
export function useSyncIsGakuhi() {
  const dispatch = useDispatch();
  const stored = useIsGakuhi();
  const { data: isGakuhi = false } = useContextQuery(({ institution }) =>
    Boolean(institution.isGakuhi),
  );
  useEffect(() => {
    if (isGakuhi !== stored) dispatch(isGakuhiSlice.actions.set(isGakuhi));
  }, [dispatch, isGakuhi, stored]);
}

/** Gives what opens a menu. */
export function useMenuNavigate() {
  const navigation = useNavigation();
  const isGakuhi = useIsGakuhi();
  return (key: MenuItemConfig['key']) => {
    if (!isGakuhi || key === 'kid') navigation.navigate(key);
  };
}
