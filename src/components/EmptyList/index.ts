export { EmptyList, EmptyListLegacy } from './EmptyList';
export { NoDataIcon } from './NoDataIcon';
