import type { ViewProps, ViewStyle } from 'react-native';

type WebStyle = ViewStyle & Record<string, string>;

/** The styles do it, which also keep a swift swipe from passing over pages. */
export const isPaging = false;
export const listStyle: WebStyle = { scrollSnapType: 'x mandatory' };
export const slotStyle: WebStyle = {
  scrollSnapAlign: 'start',
  scrollSnapStop: 'always',
  contain: 'strict',
};

/** A page beside the one on show, drawn in advance, where the keyboard must not get lost. */
export const hiddenPage: ViewProps = { 'aria-hidden': true };

export const pageStyle: WebStyle = { contain: 'strict' };
