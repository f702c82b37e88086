import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { componentStyle, font } from '@/components/tokens';
import { CheckboxItem } from '../CheckboxItem';
import type { ItemCellProps } from './types';

export const ItemLeftInModal = ({ item, theme }: ItemCellProps) => (
  <View style={styles.left}>
    <CheckboxItem
      selected={item.selected}
      selectedIconColor={theme?.selectedIconColor}
      unSelectedIconColor={theme?.unSelectedIconColor}
    />
  </View>
);

export const ItemCenterInModal = ({
  item,
  theme: { labelColor = componentStyle.commonClassSelector.default.labelColor } = {},
}: ItemCellProps) => (
  <Text ellipsizeMode="tail" numberOfLines={1} style={[styles.label, { color: labelColor }]}>
    {item.label}
  </Text>
);

const styles = StyleSheet.create({
  left: { paddingLeft: 5, paddingRight: 10 },
  label: { flexShrink: 1, minWidth: 0, fontSize: font.size.l },
});
