export { EditableText } from './EditableText';
export { TextArea, type TextAreaProps } from './TextArea';
export { WordCountIndicator } from './WordCountIndicator';
