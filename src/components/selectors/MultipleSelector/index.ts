export { CheckboxItem } from '../CheckboxItem';
export { ChooseResult } from '../ChooseResult';
export { MultipleSelectorList, type MultipleSelectorListProps } from '../MultipleSelectorList';
export { ItemCenterInModal, ItemLeftInModal } from './cells';
export { ChooseModal, type ChoiceAnswer, type ChooseModalProps } from './ChooseModal';
export {
  MultipleSelector,
  type MultipleSelectorHandle,
  type MultipleSelectorProps,
} from './MultipleSelector';
export * from './types';
