import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { colors, componentStyle, font } from '@/components/tokens';

interface KidNameItemProps {
  name: string;
  furiGana?: string | null;
  color?: string;
}

export const KidNameItem = ({ name, furiGana, color }: KidNameItemProps) => (
  <View style={styles.names}>
    <Text numberOfLines={1} style={[styles.name, { color }]}>
      {name}
    </Text>
    <Text numberOfLines={1} style={styles.reading}>
      {furiGana ?? ''}
    </Text>
  </View>
);

const { selectedIconColor: onColor, unSelectedIconColor: offColor } =
  componentStyle.kidSelector.default;

interface KidSelectedIconItemProps {
  selected: boolean;
  /** Where one kid is chosen, the others carry no glyph. */
  singleSelect?: boolean;
  selectedIconColor?: string;
  unSelectedIconColor?: string;
}

export function KidSelectedIconItem({
  selected,
  singleSelect = false,
  selectedIconColor = onColor,
  unSelectedIconColor = offColor,
}: KidSelectedIconItemProps) {
  if (singleSelect && !selected) return null;
  const chosenGlyph = singleSelect ? 'zp-checkmark-outline' : 'zt-confirm';
  return (
    <Icon
      color={selected ? selectedIconColor : unSelectedIconColor}
      name={selected ? chosenGlyph : 'zt-unconfirmed'}
      size={30}
    />
  );
}

const styles = StyleSheet.create({
  names: { flex: 1, alignItems: 'flex-start', marginHorizontal: 20 },
  name: { fontSize: font.size.l },
  reading: { marginTop: 5, color: colors.text.secondary },
});
