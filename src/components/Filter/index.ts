export { Filter, type FilterProps } from './Filter';
export { FilterItem } from './FilterItem';
export { FilterOverlay, type FilterOverlayProps } from './FilterOverlay';
