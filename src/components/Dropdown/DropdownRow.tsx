import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { useTranslate } from '@/i18n';
import type { DropdownItem } from './types';

interface DropdownRowProps {
  item: DropdownItem;
  isFirst: boolean;
  isSelected: boolean;
  showCheckIcon: boolean;
  onPress: () => void;
}

export function DropdownRow({
  item,
  isFirst,
  isSelected,
  showCheckIcon,
  onPress,
}: DropdownRowProps) {
  const translate = useTranslate();
  return (
    <TouchableOpacity
      accessibilityLabel={translate(item.label)}
      accessibilityRole={showCheckIcon ? 'radio' : 'menuitem'}
      aria-checked={showCheckIcon ? isSelected : undefined}
      onPress={onPress}
      style={[styles.row, !isFirst && styles.divided, showCheckIcon && styles.spread]}
    >
      <Text ellipsizeMode="clip" numberOfLines={1} style={[styles.label, item.textStyle]}>
        {item.label}
      </Text>
      {showCheckIcon && (
        <View style={styles.check}>
          {isSelected && <Icon name="zp-checkmark-outline" size={20} color={colors.ui.primary} />}
        </View>
      )}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 15,
    paddingVertical: 12,
  },
  divided: { borderTopWidth: 1, borderTopColor: '#ddd' },
  spread: { justifyContent: 'space-between' },
  label: { flexShrink: 1, minWidth: 0, fontSize: font.size.l },
  check: { width: 20, marginLeft: 5 },
});
