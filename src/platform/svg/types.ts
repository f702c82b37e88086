import type { StyleProp, ViewProps, ViewStyle } from 'react-native';

export interface SvgProps extends Pick<
  ViewProps,
  'accessibilityLabel' | 'aria-hidden' | 'children' | 'role' | 'testID'
> {
  width: number | string;
  height: number | string;
  viewBox?: string;
  style?: StyleProp<ViewStyle>;
}

export interface PathProps {
  d: string;
  fill?: string;
  fillRule?: 'evenodd';
  stroke?: string;
  strokeLinecap?: 'round';
  strokeLinejoin?: 'round';
  strokeWidth?: number;
}

export interface SvgTextProps {
  x: number;
  y: number;
  fill: string;
  fontFamily?: string;
  fontSize: number;
  textAnchor: 'middle';
  children: string;
}
