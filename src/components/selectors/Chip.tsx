import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { font } from '@/components/tokens';
import { i18nKeys, useTranslate } from '@/i18n';

export type ChipId = string | number;

interface ChipProps {
  id: ChipId;
  name: string;
  onDelete: (id: ChipId) => void;
  color?: string;
  iconColor?: string;
  borderColor?: string;
  backgroundColor?: string;
  /** To the next chip. */
  gap: number;
}

/** Memoised by hand: a large school has hundreds of them, and a tap changes one. */
export const Chip = memo(function Chip(props: ChipProps) {
  const { id, name, onDelete, color, iconColor, borderColor, backgroundColor, gap } = props;
  const translate = useTranslate();
  return (
    <View style={[styles.chip, { borderColor, backgroundColor, marginRight: gap }]}>
      <Text numberOfLines={1} style={[styles.name, { color }]}>
        {name}
      </Text>
      <Icon
        accessibilityLabel={`${translate(name)} ${translate(i18nKeys.QK_DELETE)}`}
        color={iconColor}
        name="delete"
        onPress={() => onDelete(id)}
        size={font.size.l}
        style={styles.delete}
      />
    </View>
  );
});
Chip.displayName = 'Chip';

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    flexShrink: 1,
    marginBottom: 5,
    paddingHorizontal: 2,
    borderWidth: 1,
    borderRadius: 5,
  },
  name: { flexShrink: 1, minWidth: 0, marginLeft: 5 },
  delete: { padding: 5 },
});
