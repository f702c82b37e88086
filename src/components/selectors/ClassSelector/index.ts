export * from './receiverClasses';
export * from './selectedCoc';
export * from './selectorItems';
export * from './SingleClassSelector';
export { sortKids } from './sortKids';
export type * from './types';
export {
  reloadKids,
  useCocKidsQuery,
  useNewestKids,
  useSortedCocKidsQuery,
} from './useCocKidsQuery';
export { useClassList, type ClassListSettings } from './useClassList';
