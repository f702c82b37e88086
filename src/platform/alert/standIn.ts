import { offerControls } from '../controls';
import { createDialogLine } from '../dialogLine';
import type { AlertButton, AlertDialogOptions, ShowAlert } from './types';

export interface OpenAlert extends AlertDialogOptions {
  id: number;
  title: string;
  message?: string;
  buttons: AlertButton[];
}

let lastId = 0;
export const line = createDialogLine<OpenAlert>();

export const alert: ShowAlert = (title, message, buttons, options) => {
  lastId += 1;
  line.add({
    ...options,
    id: lastId,
    title,
    message,
    buttons: buttons?.length ? buttons : [{ text: 'OK' }],
  });
};

export function pressButton(open: OpenAlert, button: AlertButton) {
  if (line.close(open)) button.onPress?.();
}

export function dismiss(open: OpenAlert) {
  if (open.cancelable && line.close(open)) open.onDismiss?.();
}

offerControls('alert', {
  current() {
    const open = line.first();
    return open && { ...open, buttons: open.buttons.map(({ text = '' }) => text) };
  },
  press(text) {
    const open = line.first();
    const button = open?.buttons.find((candidate) => candidate.text === text);
    if (!open || !button) throw new Error(`No alert with the button "${text}" shows.`);
    pressButton(open, button);
  },
});
