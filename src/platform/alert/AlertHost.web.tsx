import { useId, useSyncExternalStore } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { colors } from '../browser/colors';
import { DialogButton } from '../browser/DialogButton';
import { TopWindow } from '../browser/TopWindow';
import { dismiss, line, pressButton, type OpenAlert } from './standIn';

/** Shows the waiting alerts one after another. Mounted once, at the root of the app. */
export function AlertHost() {
  const open = useSyncExternalStore(line.subscribe, line.first);
  return open ? <AlertWindow key={open.id} open={open} /> : null;
}

function AlertWindow({ open }: { open: OpenAlert }) {
  const id = useId();
  const { title, message, buttons } = open;
  const isRow = buttons.length === 2;
  return (
    <TopWindow
      role="alertdialog"
      align="center"
      labelledBy={`${id}title`}
      describedBy={message ? `${id}message` : undefined}
      onClose={() => dismiss(open)}
    >
      <View style={styles.card}>
        <ScrollView contentContainerStyle={styles.texts}>
          <Text id={`${id}title`} style={styles.title}>
            {title}
          </Text>
          {message ? (
            <Text id={`${id}message`} style={styles.message}>
              {message}
            </Text>
          ) : null}
        </ScrollView>
        <View style={[styles.buttons, isRow && styles.row]}>
          {buttons.map((button, i) => (
            <DialogButton
              key={i}
              text={button.text}
              kind={button.style}
              isShared={isRow}
              onPress={() => pressButton(open, button)}
            />
          ))}
        </View>
      </View>
    </TopWindow>
  );
}

const styles = StyleSheet.create({
  card: {
    width: '100%',
    maxWidth: 320,
    maxHeight: '100%',
    padding: 20,
    paddingTop: 24,
    borderRadius: 16,
    backgroundColor: colors.surface,
    boxShadow: '0 12px 32px rgba(0, 0, 0, 0.18)',
  },
  texts: { gap: 8 },
  title: {
    fontSize: 17,
    lineHeight: 24,
    fontWeight: '700',
    textAlign: 'center',
    color: colors.text,
  },
  message: { fontSize: 15, lineHeight: 22, textAlign: 'center', color: colors.quietText },
  buttons: { gap: 10, marginTop: 24 },
  row: { flexDirection: 'row' },
});
