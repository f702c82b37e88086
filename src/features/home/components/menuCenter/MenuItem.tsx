import { Pressable, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { colors } from '@/components/tokens';
import type { MenuItemConfig } from '../../menuItemList';
import { useMenuNavigate } from '../../useMenuNavigate';
import { MenuItemBase } from '../menus/MenuItemBase';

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
      {...(isEdit ? { role: 'checkbox', 'aria-checked': isVisible } : { role: 'button' })}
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

/** Tells that a press hides the menu, or shows it. */
const MenuStamp = ({ isVisible }: { isVisible: boolean }) => (
  <View style={styles.stamp}>
    <Icon
      name={isVisible ? 'zt-minus' : 'zt-plus'}
      color={isVisible ? '#B9B9B9' : '#61AAED'}
      size={STAMP_SIZE - 8}
    />
  </View>
);

const STAMP_SIZE = 20;

const styles = StyleSheet.create({
  cell: { width: '25%', alignItems: 'center' },
  pressed: { opacity: 0.6 },
  stamp: {
    position: 'absolute',
    top: 0,
    right: 0,
    zIndex: 1,
    width: STAMP_SIZE,
    height: STAMP_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.line.primary,
    borderRadius: STAMP_SIZE / 2,
    backgroundColor: colors.background.primary,
  },
});
