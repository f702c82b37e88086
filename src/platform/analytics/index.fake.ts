export { analytics } from './standIn';
