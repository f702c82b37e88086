export { Card, type CardProps } from './Card';
export { FieldGroup } from './FieldGroup';
export { FieldRow, fieldRowStyle, type FieldRowProps } from './FieldRow';
export { SwitchRow } from './SwitchRow';
