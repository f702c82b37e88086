import type { TextStyle } from 'react-native';

const style: TextStyle = { textAlign: 'left', writingDirection: 'rtl' };

/**
 * A browser cuts a line where it ends, so the line runs from right to left. The marks keep the text
 * itself in its order, with every bracket on its side.
 */
export const headCut = {
  style,
  isolate: (text: string) => `\u2066${text}\u2069`,
};
