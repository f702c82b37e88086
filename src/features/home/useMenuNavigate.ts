import { useNavigation } from '@/core/navigation';
import { useSelector } from '@/core/store';
import type { MenuItemConfig } from './types';

/** Opens a menu; some institutions may open the kids' records only. */
export function useMenuNavigate() {
  const navigation = useNavigation();
  const isGakuhi = useSelector((state) => state.isGakuhi);
  return (key: MenuItemConfig['key']) => {
    if (!isGakuhi || key === 'kid') navigation.navigate(key);
  };
}
