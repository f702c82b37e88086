import type { ScrollViewProps, ViewStyle } from 'react-native';

type WebStyle = ViewStyle & Record<string, string>;

const listStyle: WebStyle = { scrollSnapType: 'y mandatory', overscrollBehavior: 'contain' };

export const snapping: ScrollViewProps = { style: listStyle };
export const rowStyle: WebStyle = { scrollSnapAlign: 'center' };
