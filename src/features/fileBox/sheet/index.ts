export { ChoiceMark } from './ChoiceMark';
export { ChoiceRow } from './ChoiceRow';
export { OverlayContainer } from './OverlayContainer';
export { useQKFileMangePermission } from './useQKFileMangePermission';
