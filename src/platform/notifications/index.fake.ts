export { notifications } from './standIn';
