import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Badge } from '@/components/Badge';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { useSelector } from '@/core/store';
import type { MenuItemConfig } from '../../menuItemList';
import { useIsGakuhi } from '../../useMenuNavigate';

interface MenuItemBaseProps {
  menuItem: MenuItemConfig;
  isShowBadge?: boolean;
  /** Lies on the picture. */
  children?: ReactNode;
}

const ICON_SIZE = 55;

/** What a menu looks like, on Home and in the menu centre. */
export function MenuItemBase({ menuItem, isShowBadge = true, children }: MenuItemBaseProps) {
  const { key, name } = menuItem;
  const Picture = useIsGakuhi() ? menuItem.gakuhiIcon : menuItem.icon;
  const count = useSelector(({ badge: { home } }) =>
    key in home ? home[key as keyof typeof home] : 0,
  );
  return (
    <View style={styles.item}>
      <Text maxFontSizeMultiplier={font.maxTileScale} style={styles.name}>
        {name}
      </Text>
      <View>
        <Picture width={ICON_SIZE} height={ICON_SIZE} />
        {isShowBadge && <Badge align="rightTop" value={count} />}
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // Screen readers say what it is before how much waits there.
  item: { flexDirection: 'column-reverse', alignItems: 'center' },
  name: {
    marginTop: 3,
    paddingHorizontal: 4,
    color: colors.text.third,
    fontSize: font.size.s,
    textAlign: 'center',
  },
});
