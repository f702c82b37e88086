export { createElement, createElementFromNode, type Slot } from './createElement';
export { ListItem, type ListItemProps } from './ListItem';
