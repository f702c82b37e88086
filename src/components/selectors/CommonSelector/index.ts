export { Center, LeftItem, RightItem, Separator, type IconPosition } from './cells';
export { CommonSelector, type CommonSelectorProps } from './CommonSelector';
export type { RowLook } from './SelectorRow';
export * from './treeRows';
