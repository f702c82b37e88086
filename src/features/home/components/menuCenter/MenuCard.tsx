import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Text } from '@/components/Text';
import { colors, font, shadow } from '@/components/tokens';
import { i18nKeys } from '@/i18n';
import { buildMenus } from '../../menuItemList';
import { MenuList } from '../menus/MenuList';
import { MenuItem, type OnMenuMove } from './MenuItem';

export const MenuCardType = { DisplayedCard: 'DisplayedCard', HiddenCard: 'HiddenCard' } as const;
type MenuCardType = keyof typeof MenuCardType;

const titles = {
  DisplayedCard: i18nKeys.MENU_CENTER_SHOW_GROUP_TITLE,
  HiddenCard: i18nKeys.MENU_CENTER_HIDE_GROUP_TITLE,
};
const emptyTexts = {
  DisplayedCard: i18nKeys.MENU_CENTER_EMPTY_DISPLAYED_MENU_INFO,
  HiddenCard: i18nKeys.MENU_CENTER_HIDDEN_MENU_EMPTY_INFO,
};

/** Menus that stay on Home. */
const FIXED_DISPLAYED_MENU_SET = new Set<string>([
  'leave',
  'bus',
  'comment',
  'health',
  'notice',
  'moment',
]);

interface MenuCardProps {
  cardType: MenuCardType;
  menuNameList: readonly string[];
  isEdit: boolean;
  onMenuMove: OnMenuMove;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The menus that Home shows, or those that it does not. */
export function MenuCard({
  cardType,
  menuNameList,
  isEdit,
  onMenuMove,
  containerStyle,
}: MenuCardProps) {
  const menus = buildMenus(menuNameList);
  const isVisible = cardType === MenuCardType.DisplayedCard;
  return (
    <View style={[styles.card, shadow, containerStyle]}>
      <Text accessibilityRole="header" variant="title" style={styles.title}>
        {titles[cardType]}
      </Text>
      {menus.length === 0 ? (
        <Text style={styles.empty}>{emptyTexts[cardType]}</Text>
      ) : (
        // The cells keep their places, and so does the keyboard's focus when a menu leaves.
        <MenuList menuList={menus}>
          {(menuItem) => (
            <MenuItem
              isCanMove={!isVisible || !FIXED_DISPLAYED_MENU_SET.has(menuItem.key)}
              isEdit={isEdit}
              isVisible={isVisible}
              menuItem={menuItem}
              onMenuMove={onMenuMove}
            />
          )}
        </MenuList>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 10, backgroundColor: colors.background.primary },
  title: { paddingTop: 16, paddingHorizontal: 16 },
  empty: { padding: 16, color: colors.text.third, lineHeight: font.size.m * 1.6 },
});
