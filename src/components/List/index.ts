export { CardList, type CardListHandle } from './CardList';
export { FlatListEx, type FlatListExHandle, type FlatListExProps } from './FlatListEx';
export { keyExtractor } from './keyExtractor';
export { List, type ListHandle, type ListProps } from './List';
export type { ListQuery } from './listQuery';
