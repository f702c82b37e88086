import {
  Pressable,
  StyleSheet,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { Text } from '@/components/Text';
import { colors } from '@/components/tokens';

interface CapsuleStyles {
  itemStyle?: StyleProp<ViewStyle>;
  selectedItemStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  selectedTextStyle?: StyleProp<TextStyle>;
}

interface Capsule {
  id: string | number;
  name: string;
}

export interface CapsuleSelectorProps<Item extends Capsule> extends CapsuleStyles {
  dataList: readonly Item[];
  /** Only the ids are read. */
  selected: readonly Pick<Capsule, 'id'>[];
  /** Called with the whole new selection in the order of `dataList`; the caller keeps it. */
  onSelectedChange: (selected: Item[]) => void;
  style?: StyleProp<ViewStyle>;
}

/** Chips for choosing several items of a short list. */
export function CapsuleSelector<Item extends Capsule>({
  dataList,
  selected,
  onSelectedChange,
  style,
  ...capsuleStyles
}: CapsuleSelectorProps<Item>) {
  const chosen = new Set(selected.map(({ id }) => id));
  return (
    <View style={[styles.area, style]}>
      {dataList.map((item) => (
        <CapsuleItem
          key={item.id}
          isSelected={chosen.has(item.id)}
          name={item.name}
          onPress={() =>
            onSelectedChange(dataList.filter(({ id }) => chosen.has(id) !== (id === item.id)))
          }
          {...capsuleStyles}
        />
      ))}
    </View>
  );
}

interface CapsuleItemProps extends CapsuleStyles {
  name: string;
  isSelected: boolean;
  onPress: () => void;
}

const CapsuleItem = ({
  name,
  isSelected,
  onPress,
  itemStyle,
  selectedItemStyle,
  textStyle,
  selectedTextStyle,
}: CapsuleItemProps) => (
  <Pressable
    accessibilityRole="checkbox"
    aria-checked={isSelected}
    hitSlop={{ top: 6, bottom: 6 }}
    onPress={onPress}
    style={({ pressed }) => [
      styles.item,
      itemStyle,
      isSelected && [styles.selectedItem, selectedItemStyle],
      pressed && styles.pressed,
    ]}
  >
    <Text style={[textStyle, isSelected && [styles.selectedText, selectedTextStyle]]}>{name}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  area: { flexDirection: 'row', flexWrap: 'wrap' },
  item: {
    marginRight: 5,
    marginVertical: 3,
    paddingHorizontal: 15,
    paddingVertical: 5,
    borderWidth: 0.2,
    borderRadius: 20,
    borderColor: colors.background.lightGrey,
    backgroundColor: colors.background.lightGrey,
  },
  selectedItem: { borderColor: colors.text.link, backgroundColor: colors.background.blueItem },
  pressed: { opacity: 0.6 },
  selectedText: { color: colors.text.link },
});
