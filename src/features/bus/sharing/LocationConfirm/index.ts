export { LocationConfirm } from './LocationConfirm';
