import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { i18nKeys } from '@/i18n';
import { buildMenus } from '../../menuItemList';
import { MenuList } from '../menus/MenuList';
import { MenuCardContainer, MenuCardType } from './MenuCardContainer';
import { MenuItem, type OnMenuMove } from './MenuItem';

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
    <MenuCardContainer cardType={cardType} containerStyle={containerStyle}>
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
    </MenuCardContainer>
  );
}

const styles = StyleSheet.create({
  empty: { padding: 16, color: colors.text.third, lineHeight: font.size.m * 1.6 },
});
