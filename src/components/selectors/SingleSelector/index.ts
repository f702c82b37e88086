export { ChooseModal } from './ChooseModal';
export { SingleSelector, type SingleSelectorProps } from './SingleSelector';
