import type { ScrollViewProps } from 'react-native';
import type { WebStyle } from '@/components/webStyle';

const listStyle: WebStyle = { scrollSnapType: 'y mandatory', overscrollBehavior: 'contain' };

export const snapping: ScrollViewProps = { style: listStyle };
export const rowStyle: WebStyle = { scrollSnapAlign: 'center' };
