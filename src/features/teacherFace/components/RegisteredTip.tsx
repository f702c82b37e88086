import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { font } from '@/components/tokens';
import { i18nKeys } from '@/i18n';

const notes = [
  i18nKeys.FACE_REGISTER_NOTE_ONE,
  i18nKeys.FACE_REGISTER_NOTE_TWO,
  i18nKeys.FACE_REGISTER_NOTE_THREE,
];

/** How to take the picture. */
export function RegisteredTip({ registered }: { registered: boolean }) {
  if (registered) return null;
  return (
    <View style={styles.notes}>
      <Text accessibilityRole="header" style={styles.title}>
        {i18nKeys.FACE_REGISTER_NOTE_TITLE}
      </Text>
      {notes.map((note) => (
        <Text key={note} style={styles.note}>
          {note}
        </Text>
      ))}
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
  note: { fontSize: font.size.l, lineHeight: font.size.l * 1.6 },
});
