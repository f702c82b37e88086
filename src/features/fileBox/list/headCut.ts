import type { TextStyle } from 'react-native';

/** What a text needs beside its `ellipsizeMode` to lose its head. */
export const headCut = {
  style: undefined as TextStyle | undefined,
  isolate: (text: string) => text,
};
