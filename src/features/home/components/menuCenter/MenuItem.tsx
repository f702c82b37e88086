import { Pressable, StyleSheet } from 'react-native';
import type { MenuItemConfig } from '../../types';
import { useMenuNavigate } from '../../useMenuNavigate';
import { MenuItemBase } from '../menus/MenuItemBase';
import { MenuStamp } from './MenuStamp';

export type OnMenuMove = (menuName: string, visible: boolean) => void;

interface MenuItemProps {
  menuItem: MenuItemConfig;
  isEdit: boolean;
  isVisible: boolean;
  isCanMove: boolean;
  onMenuMove: OnMenuMove;
}

/** Opens a menu or, while editing, moves it to the other card. */
export function MenuItem({ menuItem, isEdit, isVisible, isCanMove, onMenuMove }: MenuItemProps) {
  const navigate = useMenuNavigate();
  const press = () => (isEdit ? onMenuMove(menuItem.key, !isVisible) : navigate(menuItem.key));
  return (
    <Pressable
      {...(isEdit
        ? { role: 'checkbox', 'aria-checked': isVisible }
        : { role: 'button' })}
      disabled={isEdit && !isCanMove}
      onPress={press}
      style={({ pressed }) => [styles.cell, pressed && styles.pressed]}
    >
      <MenuItemBase isShowBadge={!isEdit} menuItem={menuItem}>
        {isEdit && isCanMove && <MenuStamp isVisible={isVisible} />}
      </MenuItemBase>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  cell: { width: '25%', alignItems: 'center' },
  pressed: { opacity: 0.6 },
});
