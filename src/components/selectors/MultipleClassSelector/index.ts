export { buildMultipleClassSelectorItemList } from './classTree';
export { MultipleClassSelector, type MultipleClassSelectorProps } from './MultipleClassSelector';
