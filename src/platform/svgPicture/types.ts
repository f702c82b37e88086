import type { ImageStyle, StyleProp } from 'react-native';

export interface SvgPictureProps {
  /** A whole SVG document. One that is damaged leaves the place empty. */
  svg: string;
  /** The picture fills the place that this gives it, whole and in the middle. */
  style?: StyleProp<ImageStyle>;
  /** What a screen reader says. */
  label?: string;
}
