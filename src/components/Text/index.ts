export { LabelledText } from './LabelledText';
export { Link, type LinkProps } from './Link';
export { Text, type TextProps } from './Text';
