import { useSyncExternalStore } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { colors } from '../browser/colors';
import { line, type OpenSheet } from './ownSheet';
import { SheetWindow } from './SheetWindow';

/** Shows the app's own action sheets. Mounted once, at the root of the app. */
export function ActionSheetHost() {
  const sheet = useSyncExternalStore(line.subscribe, line.first);
  if (!sheet) return null;
  // Without a title, what it offers is its name.
  const label = sheet.title ?? sheet.message ?? sheet.options.join('、');
  return (
    <SheetWindow key={sheet.id} label={label} onClose={() => sheet.choose()}>
      <Sheet sheet={sheet} />
    </SheetWindow>
  );
}

function Sheet({ sheet }: { sheet: OpenSheet }) {
  const { title, message, options, cancelButtonIndex } = sheet;
  return (
    <View style={styles.sheet}>
      <ScrollView style={styles.card}>
        {title || message ? (
          <View style={styles.head}>
            {title ? <Text style={styles.title}>{title}</Text> : null}
            {message ? <Text style={styles.message}>{message}</Text> : null}
          </View>
        ) : null}
        {options.map((_, i) =>
          i === cancelButtonIndex ? null : <Option key={i} sheet={sheet} index={i} />,
        )}
      </ScrollView>
      {cancelButtonIndex === undefined ? null : (
        <View style={styles.card}>
          <Option sheet={sheet} index={cancelButtonIndex} />
        </View>
      )}
    </View>
  );
}

function Option({ sheet, index }: { sheet: OpenSheet; index: number }) {
  const { title, message, options, cancelButtonIndex, disabledButtonIndices } = sheet;
  const isCancel = index === cancelButtonIndex;
  const isFirst = index === (cancelButtonIndex === 0 ? 1 : 0) && !title && !message;
  const isDestructive = [sheet.destructiveButtonIndex].flat().includes(index);
  return (
    <Pressable
      accessibilityRole="button"
      disabled={disabledButtonIndices?.includes(index)}
      onPress={() => sheet.choose(index)}
      style={({ pressed }) => [
        styles.option,
        !isCancel && !isFirst && styles.separated,
        pressed && styles.pressed,
        disabledButtonIndices?.includes(index) && styles.disabled,
      ]}
    >
      <Text
        style={[
          styles.optionText,
          isCancel && styles.cancelText,
          isDestructive && styles.destructiveText,
        ]}
      >
        {options[index]}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  sheet: { width: '100%', maxWidth: 420, maxHeight: '100%', gap: 8 },
  card: { flexGrow: 0, flexShrink: 1, borderRadius: 14, backgroundColor: colors.surface },
  head: { paddingHorizontal: 20, paddingVertical: 14, gap: 4 },
  title: { fontSize: 14, fontWeight: '600', textAlign: 'center', color: colors.quietText },
  message: { fontSize: 13, textAlign: 'center', color: colors.quietText },
  option: {
    minHeight: 54,
    paddingHorizontal: 20,
    paddingVertical: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
  separated: { borderTopWidth: 1, borderTopColor: colors.line },
  pressed: { backgroundColor: colors.quietButton },
  disabled: { opacity: 0.4 },
  optionText: { fontSize: 17, textAlign: 'center', color: colors.text },
  cancelText: { fontWeight: '600', color: colors.main },
  destructiveText: { color: colors.destructive },
});
