import { fireEvent, screen, userEvent } from '@testing-library/react-native';

/** Presses a button that is there, in no time. */
export const press = (name: string | RegExp) =>
  fireEvent.press(screen.getByRole('button', { name }));

/** Waits for a button and presses it like a finger, which takes a moment. */
export const findAndPress = async (name: string | RegExp) =>
  userEvent.press(await screen.findByRole('button', { name }));
