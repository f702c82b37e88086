export { onBackKey } from './standIn';
