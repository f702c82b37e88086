import type { PressableProps } from 'react-native';

const KEYS = [' ', 'Enter'];

type Keys = Pick<PressableProps, 'onKeyDown'>;

/** The browser presses only buttons with the space key; what is ticked or switched expects it, too. */
export const pressWithSpace: Keys = {
  onKeyDown({ nativeEvent, currentTarget }) {
    if (!(nativeEvent instanceof KeyboardEvent) || !KEYS.includes(nativeEvent.key)) return;
    // Else a row around it that is a button would be pressed, too.
    nativeEvent.preventDefault();
    if (nativeEvent.key === ' ' && currentTarget instanceof HTMLElement) currentTarget.click();
  },
};
