export { List, type ListHandle, type ListProps } from './List';
export type { ListQuery } from './listQuery';
