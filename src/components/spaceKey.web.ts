import type { PressableProps } from 'react-native';

type Keys = Pick<PressableProps, 'onKeyDown'>;

/** The browser presses only buttons with the space key; what is ticked or switched expects it, too. */
export const pressWithSpace: Keys = {
  onKeyDown({ nativeEvent, currentTarget }) {
    if (!(nativeEvent instanceof KeyboardEvent) || nativeEvent.key !== ' ') return;
    nativeEvent.preventDefault();
    if (currentTarget instanceof HTMLElement) currentTarget.click();
  },
};
