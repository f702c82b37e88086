import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { font } from '@/components/tokens';
import { i18nKeys, useTranslate } from '@/i18n';

const notes = [
  i18nKeys.FACE_REGISTER_NOTE_ONE,
  i18nKeys.FACE_REGISTER_NOTE_TWO,
  i18nKeys.FACE_REGISTER_NOTE_THREE,
];

/** How to take the picture. */
export function RegisteredTip({ registered }: { registered: boolean }) {
  const translate = useTranslate();
  if (registered) return null;
  return (
    <View style={styles.notes}>
      <Text accessibilityRole="header" style={styles.title}>
        {i18nKeys.FACE_REGISTER_NOTE_TITLE}
      </Text>
      {notes.map((note) => {
        // The lines of a note begin below its words, not below its sign.
        const [sign, ...words] = Array.from(translate(note));
        return (
          <View key={note} style={styles.note}>
            <Text style={styles.text}>{sign}</Text>
            <Text style={[styles.text, styles.words]}>{words.join('').trimStart()}</Text>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  notes: { gap: 10 },
  title: {
    marginBottom: 6,
    fontSize: font.size.xl,
    fontWeight: font.weight.bold,
    textAlign: 'center',
  },
  note: { flexDirection: 'row', gap: 4 },
  text: { fontSize: font.size.l, lineHeight: font.size.l * 1.6 },
  words: { flex: 1 },
});
