export { Card, type CardProps, FieldGroup } from './Card';
export { FieldRow, fieldRowStyle, type FieldRowProps } from './FieldRow';
export { SwitchRow } from './SwitchRow';
