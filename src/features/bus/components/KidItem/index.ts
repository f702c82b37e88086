export { KidItem } from './KidItem';
export { isMarked, WarnSign } from './RemarkSign';
