/** All that the app takes from the package by its own name; it has no types. */
declare module 'react-native-web' {
  import type { ReactElement } from 'react';

  /** An element of the page with the properties and the styles of a view. */
  export function unstable_createElement(type: string, props: object): ReactElement;
}
