import type { ViewProps } from 'react-native';
import { snappingList, type WebStyle } from '@/components/webStyle';

/** The styles do it, which also keep a swift swipe from passing over pages. */
export const isPaging = false;
export const listStyle = snappingList;
export const slotStyle: WebStyle = {
  scrollSnapAlign: 'start',
  scrollSnapStop: 'always',
  contain: 'strict',
};

/** A page beside the one on show, drawn in advance, where the keyboard must not get lost. */
export const hiddenPage: ViewProps & { inert: boolean } = { 'aria-hidden': true, inert: true };

export const pageStyle: WebStyle = { contain: 'strict' };
