import { useRef, type ComponentRef } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Text } from '@/components/Text';
import { useStableCallback } from '@/core/hooks';
import { i18nKeys } from '@/i18n';
import { Chip } from '../Chip';
import type { ChosenKid, KidTheme } from './types';

interface SelectedKidsProps {
  kids: readonly ChosenKid[];
  onDelete: (kidId: number) => void;
  /** Shows while no kid is ticked. */
  label?: string;
  theme: KidTheme;
  containerStyle?: StyleProp<ViewStyle>;
}

export function SelectedKids({
  kids,
  onDelete,
  label = i18nKeys.LABEL_TASK_SELECT_STAFF,
  theme,
  containerStyle,
}: SelectedKidsProps) {
  const remove = useStableCallback((id: number | string) => onDelete(Number(id)));
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  const { innerResultColor: color } = theme;
  return (
    <View style={[styles.area, { backgroundColor: theme.backgroundColor }, containerStyle]}>
      {kids.length === 0 ? (
        <Text style={[styles.label, { color }]}>{label}</Text>
      ) : (
        <ScrollView
          contentContainerStyle={styles.chips}
          keyboardShouldPersistTaps="handled"
          nestedScrollEnabled
          onContentSizeChange={() => scroll.current?.scrollToEnd()}
          ref={scroll}
        >
          {kids.map(({ id, name }) => (
            <Chip
              backgroundColor={theme.innerResultCapsuleColor}
              borderColor={theme.innerResultCapsuleBorderColor}
              color={color}
              gap={10}
              iconColor={theme.innerResultIconColor}
              id={id}
              key={id}
              name={name}
              onDelete={remove}
            />
          ))}
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // Of one height, however many kids there are: the rows below must not move away from the thumb.
  area: { justifyContent: 'center', height: 84 },
  chips: {
    flexDirection: 'row',
    flexGrow: 1,
    flexWrap: 'wrap',
    alignContent: 'center',
    justifyContent: 'flex-start',
    paddingHorizontal: 16,
    paddingVertical: 4,
  },
  label: { paddingHorizontal: 16, paddingVertical: 5 },
});
