import type { TextInputKeyPressEvent } from 'react-native';
import { isComposing } from './isComposing.web';

/** What a browser reports, which unit tests do not run in. */
class KeyPress {
  readonly key = 'Enter';
}
const press = (keyCode: number, isComposing: boolean) =>
  Object.assign(new KeyPress(), { keyCode, isComposing });
Object.assign(globalThis, { KeyboardEvent: KeyPress });

test.each([
  ['ends a conversion', press(229, true), true],
  ['ends a conversion in Safari, which reports it afterwards', press(229, false), true],
  ['stands for itself', press(13, false), false],
])('the enter key %s', (_, nativeEvent, expected) => {
  expect(isComposing({ nativeEvent } as unknown as TextInputKeyPressEvent)).toBe(expected);
});
