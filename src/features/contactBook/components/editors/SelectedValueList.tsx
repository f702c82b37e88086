/*
 * Draws the entries of an item as bordered lines, each with a part that opens the entry and a
 * button that deletes it. It changes nothing itself: presses report the place of the entry, and
 * the owner of the list acts on it.
 */
import { Pressable, StyleSheet, View, type TextStyle } from 'react-native';
import { Icon } from '@/components/Icon';
import { keyExtractor } from '@/components/List';
import { Text } from '@/components/Text';
import { colors } from '@/components/tokens';
import { i18nKeys, useTranslate } from '@/i18n';

/**
 * Both fields are optional. An entry without a value shows empty text unless a valueFormatter
 * supplies one.
 */
export interface SelectedEntry {
  value?: string;
  recordTime?: string;
}

export interface SelectedValueListProps<Entry> {
  values: readonly Entry[];
  valueFormatter?: (entry: Entry) => string;
  /**
   * Decides whether the time column is drawn; an entry without a recordTime then keeps an empty
   * cell, so the columns still line up.
   */
  showRecordTime: boolean;
  /** Both get the place of the entry. */
  onItemPress: (index: number) => void;
  onDeletePress: (index: number) => void;
  /**
   * Gets the raw value of the entry, not the formatted text, and an empty string where there is no
   * value.
   */
  optionStyle?: (value: string) => TextStyle | undefined;
}

/** The entries of an item, each to be changed or taken out. */
export function SelectedValueList<Entry extends SelectedEntry>({
  values,
  valueFormatter,
  showRecordTime,
  onItemPress,
  onDeletePress,
  optionStyle,
}: SelectedValueListProps<Entry>) {
  const translate = useTranslate();
  // An empty box would still draw its border as a thin line.
  if (values.length === 0) return null;
  return (
    <View style={styles.box}>
      {values.map((entry, index) => {
        // A formatter takes precedence over the entry's own value. The text also names the delete
        // button for screen readers, so that they can tell the lines apart.
        const text = valueFormatter ? valueFormatter(entry) : (entry.value ?? '');
        // The key is made from the place alone, so two entries with the same value do not clash.
        // The divider starts at the second line: three entries get two dividers.
        return (
          <View key={keyExtractor(index)} style={[styles.line, index > 0 && styles.divided]}>
            <Pressable
              accessibilityRole="button"
              onPress={() => onItemPress(index)}
              style={({ pressed }) => [styles.entry, pressed && styles.pressed]}
            >
              <Text numberOfLines={1} style={[styles.text, optionStyle?.(entry.value ?? '')]}>
                {text}
              </Text>
              {showRecordTime && (
                <View style={styles.time}>
                  <Text>{entry.recordTime ?? ''}</Text>
                </View>
              )}
            </Pressable>
            <Pressable
              accessibilityLabel={`${text} ${translate(i18nKeys.QK_DELETE)}`}
              accessibilityRole="button"
              onPress={() => onDeletePress(index)}
              style={({ pressed }) => [styles.delete, pressed && styles.pressed]}
            >
              <Icon color={colors.icon.secondary} name="refuse" size={16} />
            </Pressable>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { borderWidth: 1, borderRadius: 8, borderColor: colors.line.primary },
  line: { flexDirection: 'row', alignItems: 'stretch', minHeight: 44 },
  divided: { borderTopWidth: 1, borderTopColor: colors.line.primary },
  entry: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  pressed: { opacity: 0.6 },
  text: { flex: 1, paddingHorizontal: 12 },
  time: {
    alignItems: 'center',
    alignSelf: 'stretch',
    justifyContent: 'center',
    minWidth: 100,
    borderColor: colors.line.primary,
    borderLeftWidth: 1,
    borderRightWidth: 1,
  },
  delete: { alignItems: 'center', justifyContent: 'center', width: 44 },
});
