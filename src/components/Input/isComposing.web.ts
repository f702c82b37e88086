import type { TextInputKeyPressEvent } from 'react-native';

/** Safari ends the conversion before it reports the key that ended it; only the old code 229 tells. */
export const isComposing = ({ nativeEvent }: TextInputKeyPressEvent) =>
  nativeEvent instanceof KeyboardEvent && (nativeEvent.isComposing || nativeEvent.keyCode === 229);
