import { act, waitFor } from '@testing-library/react-native';

export const findAlert = () =>
  waitFor(() => {
    const open = window.device.alert.current();
    if (!open) throw new Error('No alert shows.');
    return open;
  });

/** Waits for an alert with the text and presses one of its buttons. */
export async function answerAlert(message: string, button = 'OK') {
  const { alert } = window.device;
  await waitFor(() => expect(alert.current()?.message).toContain(message));
  await act(() => alert.press(button));
}
