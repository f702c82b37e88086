import type { ViewProps, ViewStyle } from 'react-native';

export const isPaging = true;
export const listStyle: ViewStyle = {};
export const slotStyle: ViewStyle = {};

/** A page beside the one on show, drawn in advance. */
export const hiddenPage: ViewProps = { 'aria-hidden': true };

export const pageStyle: ViewStyle = {};
