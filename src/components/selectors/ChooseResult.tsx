import { useDeferredValue } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { componentStyle, type MultipleSelectorResultTheme } from '@/components/tokens';
import { useStableCallback } from '@/core/hooks';
import { Chip, type ChipId } from './Chip';

interface Result {
  id: ChipId;
  /** A text key or text. */
  name: string;
}

interface ChooseResultProps<Item extends Result> {
  items: readonly Item[];
  onDelete: (item: Item) => void;
  /** Where the ids alone don't tell the items apart. */
  keyExtractor?: (item: Item) => ChipId;
  container?: StyleProp<ViewStyle>;
  theme?: Partial<MultipleSelectorResultTheme>;
}

/** What has been chosen, each with a button that takes it out. */
export function ChooseResult<Item extends Result>({
  items,
  onDelete,
  keyExtractor = ({ id }) => id,
  container,
  theme,
}: ChooseResultProps<Item>) {
  const remove = useStableCallback((key: ChipId) => {
    const item = items.find((it) => keyExtractor(it) === key);
    if (item) onDelete(item);
  });
  // Hundreds may come at once; whatever brought them goes on meanwhile.
  const shown = useDeferredValue(items);
  if (shown.length === 0) return null;

  const look = { ...componentStyle.multipleSelectorResult.default, ...theme };
  const { containerBorderColor: borderColor, containerBackgroundColor: backgroundColor } = look;
  return (
    <View style={[styles.area, { borderColor, backgroundColor }, container]}>
      {shown.map((item) => (
        <Chip
          backgroundColor={look.capsuleBackgroundColor}
          borderColor={look.capsuleBorderColor}
          color={look.capsuleTextColor}
          gap={15}
          iconColor={look.capsultDeleteIconColor}
          id={keyExtractor(item)}
          key={keyExtractor(item)}
          name={item.name}
          onDelete={remove}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  area: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    width: '100%',
    paddingLeft: 16,
    paddingVertical: 5,
    borderBottomWidth: 1,
  },
});
