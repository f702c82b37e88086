import { useId, useSyncExternalStore } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { colors } from '../browser/colors';
import { TopWindow } from '../browser/TopWindow';
import { dismiss, line, pressButton, type OpenAlert } from './standIn';
import type { AlertButton } from './types';

/** Shows the waiting alerts one after another. Mounted once, at the root of the app. */
export function AlertHost() {
  const open = useSyncExternalStore(line.subscribe, line.first);
  return open ? <AlertWindow key={open.id} open={open} /> : null;
}

function AlertWindow({ open }: { open: OpenAlert }) {
  const id = useId();
  const { title, message, buttons } = open;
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
        <View style={[styles.buttons, buttons.length === 2 && styles.sideBySide]}>
          {buttons.map((button, i) => (
            <AlertWindowButton
              key={i}
              button={button}
              isWide={buttons.length !== 2}
              onPress={() => pressButton(open, button)}
            />
          ))}
        </View>
      </View>
    </TopWindow>
  );
}

interface AlertWindowButtonProps {
  button: AlertButton;
  isWide: boolean;
  onPress: () => void;
}

function AlertWindowButton({ button, isWide, onPress }: AlertWindowButtonProps) {
  const kind = button.style ?? 'default';
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [
        styles.button,
        !isWide && styles.half,
        styles[kind],
        pressed && styles.pressed,
      ]}
    >
      <Text style={[styles.buttonText, kind === 'cancel' && styles.cancelText]}>{button.text}</Text>
    </Pressable>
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
  sideBySide: { flexDirection: 'row' },
  button: {
    minHeight: 44,
    paddingHorizontal: 12,
    paddingVertical: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
  },
  half: { flex: 1 },
  default: { backgroundColor: colors.main },
  destructive: { backgroundColor: colors.destructive },
  cancel: { backgroundColor: colors.quietButton },
  pressed: { opacity: 0.75 },
  buttonText: { fontSize: 16, fontWeight: '600', textAlign: 'center', color: 'white' },
  cancelText: { color: colors.text },
});
