import { menuCenterSlice, type MenuVisibility, useDispatch, useSelector } from '@/core/store';
import { useInstitutionBaseInfo } from '@/core/teacher';

/** The teacher's own choice and order of the menus, if there is one; each institution has its own. */
export function useMenuCenterSetting() {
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
