export { createElement, createElementFromNode, type Slot } from './createElement';
export { InCardList } from './inCardList';
export { ListItem, type ListItemProps } from './ListItem';
