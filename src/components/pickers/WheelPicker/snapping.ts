import type { ScrollViewProps, ViewStyle } from 'react-native';
import { ROW_HEIGHT } from './sizes';

export const snapping: ScrollViewProps = { snapToInterval: ROW_HEIGHT, decelerationRate: 'fast' };
export const rowStyle: ViewStyle = {};
