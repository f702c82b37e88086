export { LabelledText } from './LabelledText';
export { Text, type TextProps } from './Text';
