import type { PropsWithChildren } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Text } from '@/components/Text';
import { colors, font, shadow } from '@/components/tokens';
import { i18nKeys } from '@/i18n';

export const MenuCardType = { DisplayedCard: 'DisplayedCard', HiddenCard: 'HiddenCard' } as const;
export type MenuCardType = keyof typeof MenuCardType;

const titles = {
  DisplayedCard: i18nKeys.MENU_CENTER_SHOW_GROUP_TITLE,
  HiddenCard: i18nKeys.MENU_CENTER_HIDE_GROUP_TITLE,
};

type MenuCardContainerProps = PropsWithChildren<{
  cardType: MenuCardType;
  containerStyle?: StyleProp<ViewStyle>;
}>;

export const MenuCardContainer = ({
  cardType,
  containerStyle,
  children,
}: MenuCardContainerProps) => (
  <View style={[styles.card, shadow, containerStyle]}>
    <Text accessibilityRole="header" style={styles.title}>
      {titles[cardType]}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: { borderRadius: 10, backgroundColor: colors.background.primary },
  title: {
    paddingTop: 16,
    paddingHorizontal: 16,
    fontSize: font.size.l,
    fontWeight: font.weight.bold,
  },
});
